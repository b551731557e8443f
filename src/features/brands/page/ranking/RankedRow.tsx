/*
 * Draws one product of the popularity ranking as a pressable row with picture, rank, name and
 * change of position. The change is produced twice from the same fields: as words for the row's
 * label and as an arrow with a number for the eye. The drawn rank and change are hidden from
 * screen readers, because the label already says both.
 */
import { StyleSheet, Text, View } from "react-native";
import { BrandArrowDash, BrandArrowDown, BrandArrowNew, BrandArrowUp } from "@/assets/icons/arrows";
import type { RankedProduct } from "@/features/brands/page/ranking/documents";
import type { Ranked } from "@/features/brands/page/ranking/useRealTimePopularItems";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { withErrorBoundary } from "@/ui/failure/withErrorBoundary";
import { getNumericString } from "@/ui/format/text";
import { RankMark } from "@/ui/picture/RankMark";
import { ServerImage } from "@/ui/picture/ServerImage";
import { PressArea } from "@/ui/press/PressArea";

/**
 * A row after this rank keeps the empty rank box, whose fixed width holds the names in line.
 */
const LAST_RANK_WITH_MARK = 9;

export const RankedRow = withErrorBoundary(function RankedRow({
  rank,
  product,
  onPress,
}: Ranked & { onPress: () => void }) {
  // `||` and not `??`, so an empty address also falls through to the most viewed item's picture.
  const imageUrl = product.thumbnailImage?.url || product.mostViewedItemThumbnailImage?.url;
  return (
    <PressArea label={`${rank}위 ${product.name}, ${describeChange(product)}`} style={styles.row} onPress={onPress}>
      <View style={styles.tile}>
        <ServerImage source={imageUrl} priority="normal" contentFit="contain" style={styles.picture} />
      </View>
      <View aria-hidden style={styles.rank}>
        {rank <= LAST_RANK_WITH_MARK && <RankMark rank={rank} />}
      </View>
      <Text numberOfLines={1} style={styles.name}>
        {product.name}
      </Text>
      <View aria-hidden style={styles.change}>
        <RankChange {...product} />
      </View>
    </PressArea>
  );
});

/**
 * Shared by the label and the drawn change, so the word and the arrow for a direction are kept
 * together.
 */
const moves = {
  UP: { Arrow: BrandArrowUp, color: colors.red.red700, name: "상승" },
  DOWN: { Arrow: BrandArrowDown, color: "#27a9f2", name: "하락" },
};

/**
 * "NEW" is tested first because it has no number of places. A type other than "NEW", "UP" or
 * "DOWN", including a missing one, reads as no change. For "UP" the text is the number of places
 * followed by "계단 상승".
 */
function describeChange({ productPositionType: type, productPositionChangeValue: places }: RankedProduct): string {
  if (type === "NEW") return "새로 진입";
  if (type !== "UP" && type !== "DOWN") return "변동 없음";
  return `${getNumericString(places ?? "")}계단 ${moves[type].name}`;
}

/**
 * Must branch in the same way as `describeChange`, or the label and the arrow would disagree. The
 * check also guarantees that `moves` has an entry for the type.
 */
function RankChange({ productPositionType: type, productPositionChangeValue: places }: RankedProduct) {
  if (type === "NEW") return <BrandArrowNew />;
  if (type !== "UP" && type !== "DOWN") return <BrandArrowDash />;
  const { Arrow, color } = moves[type];
  return (
    <>
      <Arrow />
      <Text style={[fonts.body.m12, { color }]}>{getNumericString(places ?? "")}</Text>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  tile: {
    width: 52,
    height: 52,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 4,
    backgroundColor: colors.gray.gray200,
  },
  picture: { width: 38, height: 38 },
  rank: { width: 14 },
  name: { ...fonts.body.m14, flex: 1, color: colors.gray.gray900 },
  change: { minWidth: 20, flexDirection: "row", alignItems: "center", justifyContent: "center", gap: 2 },
});
