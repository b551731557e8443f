import { useReactiveVar } from "@apollo/client/react";
import { memo } from "react";
import { StyleSheet, View } from "react-native";
import { DescPriceLabel, PenaltyRows, Total } from "@/features/orders/cards/prices";
import { Section } from "@/features/orders/cards/Section";
import { isCancelledOrder, isDirect } from "@/features/orders/order";
import { DescCommissionPrice } from "@/features/orders/seller/price/DescCommissionPrice";
import type { SoldPurchase } from "@/state/selling/sellInfo";
import { userVar } from "@/state/user/session";
import { colors } from "@/tokens/colors";
import { roundedWon } from "@/ui/format/number";
import { getNowTimeFormat } from "@/ui/format/time";

const { gray900, gray300 } = colors.gray;

/** Shows the seller's payout for a sale, and how it is calculated. */
export const CardTotalPriceInfo = memo(function CardTotalPriceInfo({ purchase }: { purchase: SoldPurchase }) {
  const { settlementAmount, item, paidAt, penalty } = purchase;
  const userId = useReactiveVar(userVar)?.id;

  return (
    <Section title="최종 주문 정보">
      <Total label="총 정산 금액" amount={roundedWon(settlementAmount)} isStruck={isCancelledOrder(purchase)} />
      <DescPriceLabel label="상품 금액" value={roundedWon(item.price)} bold labelColor={gray900} valueColor={gray900} />
      <DescCommissionPrice purchase={purchase} />
      {!isDirect(purchase) && !item.isConsignment && <DescPriceLabel label="배송비" value="선불 / 판매자 부담" />}
      {paidAt !== null && (
        <View style={styles.time}>
          <DescPriceLabel label="거래 일시" value={getNowTimeFormat(paidAt)} marginBottom={0} />
        </View>
      )}
      {penalty && penalty.userId === userId && (
        <PenaltyRows
          amount={penalty.amount ? roundedWon(penalty.amount) : undefined}
          paidOn={penalty.executedAt ? getNowTimeFormat(penalty.executedAt) : undefined}
        />
      )}
    </Section>
  );
});

const styles = StyleSheet.create({
  time: {
    marginTop: 8,
    marginBottom: 16,
    paddingVertical: 16,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: gray300,
  },
});
