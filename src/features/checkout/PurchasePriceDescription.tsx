import { TotalRow } from "@/features/payment/TotalAmount";
import type { Purchase } from "@/state/buying/checkout";
import { PriceDescription } from "@/ui/payment/priceLines/PriceDescription";
/** The server's lines of the price, and their sum. */
export function PurchasePriceDescription({ purchase }: { purchase: Purchase }) {
  return (
    <>
      <PriceDescription priceDescriptionLines={purchase.priceDescriptionLinesV2} />
      <TotalRow amount={purchase.payAmount} />
    </>
  );
}
