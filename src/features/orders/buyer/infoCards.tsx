import { memo } from "react";
import { Text } from "react-native";
import { type Address, AddressLines, withoutEmptyDetail } from "@/features/orders/cards/AddressLines";
import { describePayments, refundAmountText } from "@/features/orders/cards/paymentTexts";
import { PenaltyRows, Total } from "@/features/orders/cards/prices";
import { Section, sectionStyles } from "@/features/orders/cards/Section";
import type { BoughtPurchase } from "@/features/orders/order";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { roundedWon } from "@/ui/format/number";
import { convertTimestampToTimelineFormatSplitDotWithTime } from "@/ui/format/time";
import { ServerHtml } from "@/ui/html/ServerHtml";

export function FormBuyInfoAddress(props: { shippingAddress?: Address | null; nickname: string }) {
  if (!props.shippingAddress) return null;
  return (
    <Section title="배송 주소">
      <AddressLines name={props.nickname} address={withoutEmptyDetail(props.shippingAddress)} />
    </Section>
  );
}

export function CardPersonalCodeInfo({ purchase }: { purchase: BoughtPurchase }) {
  if (!purchase.personalCustomsCode) return null;
  return (
    <Section title="개인통관고유부호">
      <Text style={sectionStyles.line}>{purchase.personalCustomsCode}</Text>
    </Section>
  );
}

export const CardBuyInfoPayment = memo(function CardBuyInfoPayment({ purchase }: { purchase: BoughtPurchase }) {
  return (
    <Section title="결제 정보">
      <Text style={sectionStyles.line}>{describePayments(purchase)}</Text>
    </Section>
  );
});

export const CardRefundPriceInfo = memo(function CardRefundPriceInfo({ purchase }: { purchase: BoughtPurchase }) {
  const penalty = purchase.penalty && purchase.penalty.amount >= 0 ? purchase.penalty : undefined;
  if (!purchase.paidAt || (!penalty && purchase.status !== "CLOSED")) return null;
  return (
    <Section>
      <Total label="총 환불 금액" amount={refundAmountText(purchase)} />
      <PenaltyRows
        amount={penalty?.amount ? roundedWon(penalty.amount) : undefined}
        paidOn={penalty?.executedAt ? convertTimestampToTimelineFormatSplitDotWithTime(penalty.executedAt) : undefined}
      />
    </Section>
  );
});

const pointLook = { ...fonts.body.l15, color: colors.gray.gray900 };
const pointTags = { span: { fontFamily: fonts.body.m15.fontFamily } };

export function CardEarnPoint({ purchaseData }: { purchaseData: BoughtPurchase }) {
  const html = purchaseData.calculateWillBeEarnedVeskPointAmount;
  if (!html) return null;
  return (
    <Section title="포인트">
      <ServerHtml html={html} textStyle={pointLook} tagsStyles={pointTags} />
    </Section>
  );
}
