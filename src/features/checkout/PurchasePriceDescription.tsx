import { TotalRow } from "@/features/payment/TotalAmount";
import { PriceDescription } from "@/features/priceLines/PriceDescription";
import type { Purchase } from "@/state/buying/checkout";
export function PurchasePriceDescription({ purchase }: { purchase: Purchase }) {
  return (
    <>
      <PriceDescription priceDescriptionLines={purchase.priceDescriptionLinesV2} />
      <TotalRow amount={purchase.payAmount} />
    </>
  );
}
