import { StyleSheet, View } from "react-native";
import type { EventProperties } from "@/analytics/logEvent";
import type { ItemDto } from "@/api/protocol/records/item";
import { CardItemDto } from "@/features/items/CardItemDto";
import { ThreeColumnCard } from "@/features/items/ThreeColumnCard";
import { screenWidth } from "@/tokens/screenSize";
import { CardListLoading } from "@/ui/loading/CardListLoading";
import { ThreeColumnContainerLoading } from "@/ui/loading/ThreeColumnContainerLoading";

export interface CellProps {
  item: ItemDto;
  index: number;
  amplitudeReferral: EventProperties["screen"];
  additionalEventParams: Partial<EventProperties>;
}

/** The cards keep 8 from the window's edges and 4 from each other, while the cells share its width evenly. */
const EDGE = 8;
const LARGE_CARD = (screenWidth - 20) / 2;
const SMALL_CARD = (screenWidth - 24) / 3;

function LargeCell({ index, ...card }: CellProps) {
  return (
    <CardItemDto {...card} size={LARGE_CARD} cardMargin={index % 2 === 0 ? "0px 0px 0px 8px;" : "0px 0px 0px 2px;"} />
  );
}

function SmallCell({ index, ...card }: CellProps) {
  const place = index % 3;
  return (
    <View style={[styles.smallCell, { left: 6 - 4 * place }]}>
      <ThreeColumnCard {...card} secondItem={place === 1} />
    </View>
  );
}

/** The two ways in which the results can be looked at. */
export const layouts = {
  Two: {
    columns: 2,
    Cell: LargeCell,
    loading: <CardListLoading cardWidth={LARGE_CARD} listX={EDGE} />,
    /** How many heights of the list before its end the next page is asked for. */
    ahead: 2,
    other: "Three",
  },
  Three: {
    columns: 3,
    Cell: SmallCell,
    loading: <ThreeColumnContainerLoading cardWidth={SMALL_CARD} listX={EDGE} />,
    ahead: 1,
    other: "Two",
  },
} as const;

const styles = StyleSheet.create({ smallCell: { paddingBottom: 32 } });
