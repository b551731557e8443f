import { memo } from "react";
import { StyleSheet, type ViewStyle } from "react-native";
import { CompactCard, type CompactCardProps } from "@/features/items/card/CompactCard";

interface SearchThreeColumnThumbnailCardProps extends CompactCardProps {
  /** The item's position in its list. */
  index?: number;
  /** Overrides whether the item is shown as followed. */
  isFollowdProps?: boolean;
}

/** The item card for three-column blocks on Home. Three cards fill the window's width. */
export const SearchThreeColumnThumbnailCard = memo(function SearchThreeColumnThumbnailCard({
  index,
  ...props
}: SearchThreeColumnThumbnailCardProps) {
  return <CompactCard {...props} textStyles={textStyles} style={[styles.card, marginsAt(index)]} />;
});

/** Returns different margins for each column, so that the gaps between the cards are equal. */
function marginsAt(index?: number): ViewStyle | undefined {
  if (index === undefined) return undefined;
  return [styles.first, styles.second, styles.third][index % 3];
}

const styles = StyleSheet.create({
  card: { marginHorizontal: 2, marginBottom: 32 },
  first: { marginLeft: 8, marginRight: 0 },
  second: { marginHorizontal: 4 },
  third: { marginLeft: 0, marginRight: 8 },
});

const textStyles = StyleSheet.create({
  texts: {},
  designer: { fontSize: 11, lineHeight: 14 },
  name: { fontSize: 12, lineHeight: 16 },
  priceRow: { height: 16 },
  price: { fontSize: 13, lineHeight: 16 },
});
