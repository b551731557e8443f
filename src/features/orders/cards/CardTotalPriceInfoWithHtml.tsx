import { memo } from "react";
import { paidAmountText } from "@/features/orders/cards/paymentTexts";
import { Total } from "@/features/orders/cards/prices";
import { Section } from "@/features/orders/cards/Section";
import { isCalledOff, type Order } from "@/features/orders/order";
import { PriceDescription } from "@/features/priceLines/PriceDescription";

/** What the buyer paid. The lines that lead to it are told to the buyer alone. */
export const CardTotalPriceInfoWithHtml = memo(function CardTotalPriceInfoWithHtml({ purchase }: { purchase: Order }) {
  const bill = "priceDescriptionLinesV2" in purchase ? purchase : undefined;
  return (
    <Section title="최종 주문 정보">
      <Total
        label="총 결제 금액"
        amount={paidAmountText(purchase)}
        isStruck={isCalledOff(purchase)}
        remark={bill?.totalPriceDescription}
      />
      <PriceDescription priceDescriptionLines={bill?.priceDescriptionLinesV2} />
    </Section>
  );
});
