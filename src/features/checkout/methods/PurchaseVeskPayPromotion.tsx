import { GreyBox, InlineLink, PlainText, StrongText, TextList } from "@/features/checkout/blocks";
import { announcedPromotion, openPromotionPage } from "@/features/payment/brandPay/promotions";
import type { CardPromotion } from "@/state/buying/brandPay";
import type { Purchase } from "@/state/buying/checkout";
import { fonts } from "@/tokens/fonts";
import { won } from "@/ui/format/number";
import { getDateParts } from "@/ui/format/time";
import { MINUTE } from "@/ui/timing/durations";

/** Returns the previous day for a promotion that ends at midnight. */
function lastDayOf({ dueDateAt }: CardPromotion) {
  const { month, day } = getDateParts(dueDateAt - MINUTE);
  return `${Number(month)}월${Number(day)}일`;
}

interface PurchaseVeskPayPromotionProps {
  selectedDiscountCardPromotions: CardPromotion[];
  purchase: Purchase;
}

/**
 * Shows the card company's best discount for this amount. The card company subtracts it, so our amounts do not include
 * it.
 */
export function PurchaseVeskPayPromotion({ selectedDiscountCardPromotions, purchase }: PurchaseVeskPayPromotionProps) {
  const promotion = announcedPromotion(
    selectedDiscountCardPromotions,
    purchase.payAmount,
    Boolean(purchase.item.isConsignment),
  );
  if (!promotion) return null;
  const { cardName, discountAmount, isAdditionalDiscount } = promotion;

  return (
    <GreyBox>
      <StrongText style={fonts.label.semiBold14}>즉시할인 프로모션</StrongText>
      <PlainText style={fonts.bodyText.regular13}>
        {`${cardName}${isAdditionalDiscount ? "카드 최대 " : "카드: "}${won(discountAmount)} 할인 적용 가능 `}
        <InlineLink onPress={() => openPromotionPage(cardName)}>자세히 보기</InlineLink>
      </PlainText>
      <TextList
        textStyle={fonts.bodyText.regular12}
        texts={[
          ...(isAdditionalDiscount ? ["바로배송상품 추가 할인 적용"] : []),
          `${lastDayOf(promotion)}까지 (예산 소진시 조기 종료)`,
          "베스크앱에서 결제금액은 할인 전 금액으로 노출되며, 결제 완료 시 할인이 반영됩니다.",
          "할인이 적용된 실 결제 금액은 카드 승인 금액으로 확인이 가능합니다.",
        ]}
      />
    </GreyBox>
  );
}
