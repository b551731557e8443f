import { ScrollView, StyleSheet, Text, View } from "react-native";
import { EnumBrazeEventIds } from "@/analytics/events";
import { handleUpdateEnterSpot } from "@/analytics/homeEnterSpot";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import { type Banner, bannerLabel } from "@/features/home/blocks/HomeBannerSlider";
import { RatioImage } from "@/features/home/blocks/RatioImage";
import { useBlockLink } from "@/features/home/blocks/useBlockLink";
import { SkeletonDividedBanners } from "@/features/home/loading/SkeletonDividedBanners";
import { colors } from "@/tokens/colors";
import { PressArea } from "@/ui/press/PressArea";

const CARD_WIDTH = 160;

interface HomeDividedBannerProps {
  dividedBanners?: readonly Banner[];
  refreshing?: boolean;
  blockId?: string;
  backgroundHexColor?: string;
}

/** A row of small banners with titles below them. */
export function HomeDividedBanner(props: HomeDividedBannerProps) {
  const { dividedBanners = [], refreshing = false, blockId, backgroundHexColor = "" } = props;
  const press = usePressCard(blockId);
  const background = backgroundHexColor && { backgroundColor: toHexColor(backgroundHexColor), paddingVertical: 20 };

  if (refreshing || dividedBanners.length === 0) return <SkeletonDividedBanners />;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={[styles.row, background]}
      contentContainerStyle={styles.content}
    >
      {dividedBanners.map((banner) => (
        <PressArea
          key={banner.id}
          role="link"
          label={bannerLabel(banner)}
          style={styles.card}
          onPress={() => press(banner)}
        >
          <RatioImage image={banner.image} width={CARD_WIDTH} />
          <View style={styles.titles}>
            {banner.titles.map((title) => (
              <Text key={title} style={styles.title}>
                {title}
              </Text>
            ))}
          </View>
          {banner.subtitles.map((subtitle) => (
            <Text key={subtitle} style={styles.subtitle}>
              {subtitle}
            </Text>
          ))}
        </PressArea>
      ))}
    </ScrollView>
  );
}

function toHexColor(digits: string): string {
  return `#${digits.replace(/^#/, "")}`;
}

function usePressCard(blockId?: string) {
  const openLink = useBlockLink();
  const logEvent = useLogEvent();

  return ({ link, nameTag }: Banner) =>
    openLink({
      link,
      log: () => {
        if (!nameTag) return;
        logEvent({
          event_id: EnumBrazeEventIds.TapMainBanner,
          banner: nameTag,
          screen: EnumAmplitudeReferral.HomeMain,
          blockId,
        });
        handleUpdateEnterSpot("BANNER", nameTag);
      },
    });
}

const styles = StyleSheet.create({
  row: { width: "100%", flexGrow: 0 },
  content: { paddingHorizontal: 20, gap: 10 },
  card: { width: CARD_WIDTH },
  titles: { marginTop: 10, marginBottom: 2 },
  title: { fontFamily: "Pretendard-SemiBold", fontSize: 15, lineHeight: 22, color: colors.gray.gray900 },
  subtitle: { fontFamily: "Pretendard-Regular", fontSize: 13, lineHeight: 16, color: colors.gray.gray900 },
});
