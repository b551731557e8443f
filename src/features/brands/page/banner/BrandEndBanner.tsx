/*
 * Shows the top of a brand page in one of three forms: a dark block while the brand is unknown, a
 * name on black when there is no picture, or the picture with its text. Only the picture form has
 * a description, which switches between a short preview and the full text through `isExpanded`.
 * Both texts use the same toggle, so one handler opens and closes the description.
 */
import { memo, useState } from "react";
import { StyleSheet, Text, useWindowDimensions, View } from "react-native";
import { BrandEndBannerDescription } from "@/features/brands/page/banner/BrandEndBannerDescription";
import { bannerHeight, splitDescription } from "@/features/brands/page/banner/bannerLayout";
import { useBrandFollow } from "@/features/brands/useBrandFollow";
import { hideKeyboard } from "@/platform/keyboard";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { FittedText } from "@/ui/layout/FittedText";
import { ServerImage } from "@/ui/picture/ServerImage";
import { PressArea } from "@/ui/press/PressArea";

/** The brand's picture, name and expandable description. */
export const BrandEndBanner = memo(function BrandEndBanner({ designerId }: { designerId: string }) {
  const { designerData } = useBrandFollow({ designerId });
  const { width } = useWindowDimensions();
  // Lives as long as the banner is mounted. The page is keyed by brand, so another brand starts
  // collapsed.
  const [isExpanded, setIsExpanded] = useState(false);

  // Dark, so that the header's white icons are visible while the brand loads and after a failure.
  if (!designerData) return <View style={[styles.block, styles.unknown, { minHeight: width * 0.9 }]} />;

  const { name, bannerImage } = designerData;
  const description = designerData.description ?? "";
  const imageUrl = bannerImage?.urlW1XH1;
  // A window 400 wide gives 360 with a picture and 252 without one. The header derives its fade
  // from the same function, so the two stay in step. It is a minimum, which lets a long expanded
  // description stretch the block.
  const minHeight = bannerHeight(width, imageUrl);
  if (!imageUrl) {
    return (
      <View style={[styles.block, styles.plain, { minHeight }]}>
        <BrandName name={name} />
      </View>
    );
  }

  function handleShowMore() {
    hideKeyboard();
    setIsExpanded(!isExpanded);
  }

  // The order matters: the picture and then the veil fill the block, and the text is drawn last,
  // above both.
  return (
    <View style={[styles.block, { minHeight }]}>
      <ServerImage source={imageUrl} contentFit="cover" style={StyleSheet.absoluteFill} />
      <View style={styles.veil} />
      {isExpanded ? (
        <BrandEndBannerDescription description={description} handleShowMore={handleShowMore} />
      ) : (
        <View style={styles.closed}>
          <BrandName name={name} />
          {description !== "" && <Preview description={description} onPress={handleShowMore} />}
        </View>
      )}
    </View>
  );
});

function BrandName({ name }: { name: string }) {
  return <FittedText text={name} style={styles.name} />;
}

function Preview({ description, onPress }: { description: string; onPress: () => void }) {
  // A description of 45 characters gives 30 and then up to 15, since spaces at the start of the
  // rest are dropped. With 30 or fewer the rest is empty, and its line is left out so that it
  // takes no height.
  const { beginning, rest } = splitDescription(description);
  return (
    <PressArea style={styles.preview} onPress={onPress}>
      <Text style={styles.words}>{beginning}</Text>
      {rest !== "" && (
        <Text numberOfLines={1} style={styles.words}>
          {rest}
        </Text>
      )}
      <Text style={styles.more}>더보기</Text>
    </PressArea>
  );
}

/**
 * Content sits at the bottom edge, so extra height opens above the text. `unknown` has to follow
 * `block` in the style array for its gray to replace the black.
 */
const styles = StyleSheet.create({
  block: { justifyContent: "flex-end", backgroundColor: colors.black },
  unknown: { backgroundColor: colors.gray.gray600 },
  plain: { paddingBottom: 32 },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: "rgba(0, 0, 0, 0.3)" },
  closed: { paddingBottom: 36 },
  name: { ...fonts.cormorant.b36, marginHorizontal: 16, color: colors.white },
  preview: { marginTop: 8, marginHorizontal: 16 },
  words: { ...fonts.body.l14, color: colors.white },
  more: { ...fonts.body.l13, marginTop: 8, textDecorationLine: "underline", color: "rgba(255, 255, 255, 0.8)" },
});
