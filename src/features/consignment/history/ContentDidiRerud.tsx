/*
 * Draws the card of one request: the product and its progress on top, then the buyout box if the
 * rules call for it, then the commission box. The three parts share one refresh function, which
 * draws the card again and asks the parent for new data. The error boundary confines a failure
 * while drawing to this card.
 */
import { useReducer } from "react";
import { StyleSheet, View } from "react-native";
import { BuyoutBox } from "@/features/consignment/cards/BuyoutBox";
import { CommissionInfoBox } from "@/features/consignment/cards/CommissionInfoBox";
import { ContentProductInfo } from "@/features/consignment/history/ContentProductInfo";
import { showsBuyoutBox } from "@/features/consignment/rules/boxes";
import type { RequestedItem } from "@/features/consignment/service/requestedItem";
import { colors as designColors } from "@/tokens/designColors";
import { withErrorBoundary } from "@/ui/failure/withErrorBoundary";

interface ContentDidiRerudProps {
  requestedItem: RequestedItem;
  refresh: () => void;
  isFirstItem: boolean;
}

/** The card of one request: its progress and the actions for the seller. */
export const ContentDidiRerud = withErrorBoundary(function ContentDidiRerud(props: ContentDidiRerudProps) {
  const { requestedItem, isFirstItem } = props;
  // A deadline that has passed changes the card, but not the request.
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  function refresh() {
    // Redrawing doesn't wait for the parent's data, which may arrive later or be unchanged. The
    // count itself is never read; its change forces a render, in which the deadlines are compared
    // with the current time again.
    redraw();
    props.refresh();
  }

  return (
    <View role="listitem">
      {!isFirstItem && <View style={styles.band} />}
      <View style={styles.card}>
        <ContentProductInfo commissionItem={requestedItem} refresh={refresh} />
        {showsBuyoutBox(requestedItem) && <BuyoutBox commissionItem={requestedItem} refresh={refresh} />}
        <CommissionInfoBox commissionItem={requestedItem} refresh={refresh} />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  band: { height: 8, backgroundColor: designColors.Gray[20] },
  card: {
    gap: 16,
    paddingHorizontal: 20,
    paddingVertical: 24,
    borderBottomWidth: 1,
    borderColor: designColors.Gray[30],
  },
});
