import { Section } from "@/features/orders/cards/Section";
import { Declaration } from "@/features/orders/seller/Declaration";
import { handleUpdateSellInfo, type SellInfo, type SoldPurchase } from "@/state/selling/sellInfo";
import { handleOpenToastMessage } from "@/ui/overlay/toast/toast";

/** Lets the seller confirm the handover of the item. Hidden after the buyer has been asked to confirm the purchase. */
export function CheckListDirectSellInfo({ purchase, sellInfo }: { purchase: SoldPurchase; sellInfo: SellInfo }) {
  const { checked, settlementMethodId } = sellInfo;
  if (purchase.isRequestedConfirmIn30Minute !== "NONE") return null;

  function toggle() {
    if (!checked && !settlementMethodId) handleOpenToastMessage("판매 정산 계좌를 입력해 주세요.");
    handleUpdateSellInfo({ checked: !checked });
  }

  return (
    <Section>
      <Declaration
        title="구매자와 만나 거래를 완료했습니다."
        desc="판매글에 기재된 상품과 부속품을 모두 전달한 이후 현장에서 구매 확정 요청을 해주세요. 구매 확정이 된 이후 정산이 진행됩니다."
        checked={checked}
        disabled={purchase.status === "SOLD"}
        onPress={toggle}
      />
    </Section>
  );
}
