import { memo } from "react";
import { paidAmountText } from "@/features/orders/cards/paymentTexts";
import { Total } from "@/features/orders/cards/prices";
import { Section } from "@/features/orders/cards/Section";
import { isCancelledOrder, type Order } from "@/features/orders/order";
import { PriceDescription } from "@/features/priceLines/PriceDescription";

/** Shows what the buyer paid. Only the buyer's version of the order has the price lines. */
export const CardTotalPriceInfoWithHtml = memo(function CardTotalPriceInfoWithHtml({ purchase }: { purchase: Order }) {
  const buyerPurchase = "priceDescriptionLinesV2" in purchase ? purchase : undefined;
  return (
    <Section title="최종 주문 정보">
      <Total
        label="총 결제 금액"
        amount={paidAmountText(purchase)}
        isStruck={isCancelledOrder(purchase)}
        remark={buyerPurchase?.totalPriceDescription}
      />
      <PriceDescription priceDescriptionLines={buyerPurchase?.priceDescriptionLinesV2} />
    </Section>
  );
});
