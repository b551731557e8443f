import { memo, type ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { DeliveryDirectGuide } from "@/features/directTrade/DeliveryDirectGuide";
import type { Order } from "@/features/orders/order";
import { CardDeliveryPenalty } from "@/features/orders/progress/CardDeliveryPenalty";
import { InspectionLink } from "@/features/orders/progress/InspectionLink";
import { ProgressCard } from "@/features/orders/progress/ProgressCard";
import { penaltyInfoOf } from "@/features/orders/progress/penalty";
import { directSteps } from "@/features/orders/progress/steps";
import { useParcelBar } from "@/features/orders/progress/useParcelBar";
import { colors } from "@/tokens/colors";

interface BarProps {
  purchase: Order;
  /** True on the buyer's page. */
  buyInfo?: boolean;
  /** Shown while the order is paid and has not been sent yet. Not for direct trades. */
  cancelButton?: ReactNode;
}

/** Shows the progress bar for the transaction type. Old orders have only `needInspection`. */
export const OrderStatusBar = memo(function OrderStatusBar(props: BarProps) {
  const { transactionType, needInspection } = props.purchase;
  if (transactionType === "DIRECT") return <DeliveryDirect {...props} />;
  const isInspected = transactionType ? transactionType === "INSPECTION" : needInspection;
  return isInspected ? <CardDeliveryInspectionStatusBar {...props} /> : <CardDeliveryStatusBar {...props} />;
});

function CardDeliveryStatusBar({ purchase, cancelButton }: BarProps) {
  const { steps, searchInvoice } = useParcelBar(purchase, "normal");
  return (
    <ProgressCard
      trade={purchase.item.isConsignment ? "바로배송" : "일반거래"}
      steps={steps}
      action={purchase.status === "PAID" && cancelButton}
      searchInvoice={searchInvoice}
    >
      <Penalty purchase={purchase} />
    </ProgressCard>
  );
}

function CardDeliveryInspectionStatusBar({ purchase, buyInfo = false, cancelButton }: BarProps) {
  const { steps, isBuyer, searchInvoice } = useParcelBar(purchase, "inspection");
  return (
    <ProgressCard
      trade="정품 검수 거래"
      steps={steps}
      action={purchase.status === "PAID" && cancelButton}
      searchInvoice={searchInvoice}
    >
      <Penalty purchase={purchase} />
      <InspectionLink purchase={purchase} mayReadReport={buyInfo && isBuyer} />
    </ProgressCard>
  );
}

function DeliveryDirect({ purchase, buyInfo = false }: BarProps) {
  return (
    <ProgressCard trade="직거래" steps={directSteps(purchase)}>
      <View style={styles.guide}>
        <DeliveryDirectGuide title="직거래 가이드" partner={buyInfo ? "판매자" : "구매자"} />
      </View>
    </ProgressCard>
  );
}

function Penalty({ purchase: { penalty, item } }: BarProps) {
  return penalty && <CardDeliveryPenalty penaltyInfo={penaltyInfoOf(penalty)} sellerId={item.seller?.id ?? ""} />;
}

const styles = StyleSheet.create({
  guide: { marginTop: 20, paddingTop: 20, borderTopWidth: 1, borderTopColor: colors.gray.gray200 },
});
