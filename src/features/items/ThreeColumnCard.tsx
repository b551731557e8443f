import { StyleSheet } from "react-native";
import type { EventProperties } from "@/analytics/logEvent";
import { CompactCard, type CompactCardProps } from "@/features/items/card/CompactCard";
import { selfContained } from "@/ui/failure/selfContained";

interface ThreeColumnCardProps extends CompactCardProps {
  /** Laid over what the tap on the card tells. */
  additionalEventParams?: Partial<EventProperties>;
}

/** The item card of three-column lists; they pad themselves with 6 on each side. */
export const ThreeColumnCard = selfContained(function ThreeColumnCard(props: ThreeColumnCardProps) {
  return <CompactCard {...props} look={threeColumnLook} style={styles.card} knowsOldThumbnails />;
});

const styles = StyleSheet.create({ card: { marginHorizontal: 2 } });

export const threeColumnLook = StyleSheet.create({
  texts: { paddingHorizontal: 4 },
  designer: { fontSize: 12, lineHeight: 16 },
  name: { fontSize: 13, lineHeight: 16 },
  priceRow: { height: 18 },
  price: { fontSize: 14, lineHeight: 18 },
});
