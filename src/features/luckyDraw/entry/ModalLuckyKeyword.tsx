import { ScrollView, StyleSheet, Text, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { BtnCheckMediumNormal, BtnCheckMediumSelected } from "@/assets/icons/checks";
import { ImgLuckydrawPlaceholder240 } from "@/assets/images/events";
import { MIN_KEYWORDS, useLuckyKeyword } from "@/features/luckyDraw/entry/useLuckyKeyword";
import { FloatingButtonLuckDraw } from "@/features/luckyDraw/FloatingButtonLuckDraw";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { screenWidth } from "@/tokens/screenSize";
import { ClosingHeader } from "@/ui/header/ClosingHeader";
import { Heading } from "@/ui/heading/Heading";
import type { StackedSheetProps } from "@/ui/overlay/contents";
import { ServerImage } from "@/ui/picture/ServerImage";
import { PressArea } from "@/ui/press/PressArea";

const GAP = 10;
const TILE = Math.floor((screenWidth - 40 - 2 * GAP) / 3);

/** Enters a draw that requires interest keywords. */
export function ModalLuckyKeyword({ item, cancel }: StackedSheetProps<"LuckyKeyword">) {
  const { chosen, toggle, canEnter, hasFailed, enter } = useLuckyKeyword(item.luckyDrawCampaignId, cancel);
  const { bottom } = useSafeAreaInsets();

  return (
    <View style={[styles.sheet, { paddingBottom: bottom }]}>
      <ClosingHeader onClose={cancel} />
      <ScrollView contentContainerStyle={styles.body}>
        <Heading style={styles.title}>{`관심있는 상품을\n${MIN_KEYWORDS}개 이상 선택해 주세요.`}</Heading>
        <Text style={styles.note}>선택한 상품은 관심 키워드로 등록되어 새 상품을 알려드려요.</Text>
        <View style={styles.tiles}>
          {item.drawData.keywordNotificationKeywords.map(({ keyword, imageUrl }) => (
            <Tile
              key={keyword}
              keyword={keyword}
              imageUrl={imageUrl}
              isChosen={chosen.includes(keyword)}
              onPress={() => toggle(keyword)}
            />
          ))}
        </View>
      </ScrollView>
      {hasFailed && <Text style={styles.failure}>응모하지 못했습니다. 잠시 후 다시 시도해 주세요.</Text>}
      <FloatingButtonLuckDraw btnName="관심 키워드 등록하고 응모하기" disabled={!canEnter} onClick={enter} />
    </View>
  );
}

interface TileProps {
  keyword: string;
  imageUrl: string | null;
  isChosen: boolean;
  onPress: () => void;
}

function Tile({ keyword, imageUrl, isChosen, onPress }: TileProps) {
  return (
    <PressArea role="checkbox" aria-checked={isChosen} label={keyword} style={styles.tile} onPress={onPress}>
      {imageUrl ? (
        <ServerImage source={imageUrl} style={styles.picture} />
      ) : (
        <ImgLuckydrawPlaceholder240 width={TILE} />
      )}
      <View style={[styles.frame, isChosen && styles.chosenFrame]}>
        {isChosen ? <BtnCheckMediumSelected /> : <BtnCheckMediumNormal />}
      </View>
      <Text style={styles.keyword}>{keyword}</Text>
    </PressArea>
  );
}

const { gray } = colors;

const styles = StyleSheet.create({
  sheet: { flex: 1 },
  body: { padding: 20, paddingTop: 4 },
  title: { ...fonts.title.b22, color: gray.gray900 },
  note: { ...fonts.body.l14, marginTop: 8, color: gray.gray600 },
  tiles: { flexDirection: "row", flexWrap: "wrap", columnGap: GAP, rowGap: 18, marginTop: 24 },
  tile: { width: TILE, gap: 8 },
  picture: { width: TILE, height: TILE, backgroundColor: gray.gray200 },
  frame: {
    position: "absolute",
    width: TILE,
    height: TILE,
    alignItems: "flex-end",
    padding: 4,
    borderWidth: 2,
    borderColor: "transparent",
  },
  chosenFrame: { borderColor: gray.gray900 },
  keyword: { ...fonts.body.m13, textAlign: "center", color: gray.gray900 },
  failure: { ...fonts.body.l13, paddingTop: 8, textAlign: "center", color: colors.context.error },
});
