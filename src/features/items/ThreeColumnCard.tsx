import { StyleSheet } from "react-native";
import type { EventProperties } from "@/analytics/logEvent";
import { CompactCard, type CompactCardProps } from "@/features/items/card/CompactCard";
import { withErrorBoundary } from "@/ui/failure/withErrorBoundary";

interface ThreeColumnCardProps extends CompactCardProps {
  /** Overrides properties of the tap event. */
  additionalEventParams?: Partial<EventProperties>;
}

/** The item card for three-column lists, which need a horizontal padding of 6. */
export const ThreeColumnCard = withErrorBoundary(function ThreeColumnCard(props: ThreeColumnCardProps) {
  return <CompactCard {...props} textStyles={threeColumnTextStyles} style={styles.card} shrinksOldThumbnails />;
});

const styles = StyleSheet.create({ card: { marginHorizontal: 2 } });

export const threeColumnTextStyles = StyleSheet.create({
  texts: { paddingHorizontal: 4 },
  designer: { fontSize: 12, lineHeight: 16 },
  name: { fontSize: 13, lineHeight: 16 },
  priceRow: { height: 18 },
  price: { fontSize: 14, lineHeight: 18 },
});
