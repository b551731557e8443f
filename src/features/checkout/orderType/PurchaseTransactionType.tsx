import { StyleSheet, View } from "react-native";
import { EnumScreenNames } from "@/config/screenNames";
import { HintText, Lines, PlainText, Row, SmallButton, StrongText, TextList } from "@/features/checkout/blocks";
import { orderTypes } from "@/features/checkout/orderType/orderTypes";
import { TradeBadge, TradeNotes } from "@/features/checkout/orderType/tradeLabels";
import { useCheckIsVirtualBankIssued } from "@/features/checkout/virtualAccount/useCheckIsVirtualBankIssued";
import { hideKeyboard } from "@/platform/keyboard";
import type { Purchase } from "@/state/buying/checkout";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { VeskButton } from "@/ui/button/VeskButton";
import { EnumBottomModalCategory, handleOpenBottomModal } from "@/ui/overlay/bottomModal/bottomModal";

const headings = {
  DELIVERY: { title: "일반거래", badge: "배송 1~4일 소요" },
  INSPECTION: { title: "정품 검수 거래", badge: "배송 4~7일 소요" },
  DIRECT: { title: "직거래", badge: "상품 결제 후 직거래" },
};

const fromLab = {
  title: "바로배송",
  line: "VESK LAB에서 정품 검수 완료된 상품이 당일 출고 배송됩니다. (15시 이전 결제시 / 주말, 공휴일 제외)",
  notes: [],
};

const fromAbroad = {
  title: "정품 검수 거래",
  line: "본 상품은 해외 부티크에서 베스크가 직접 선별한 상품입니다. 베스크 자체 검수센터에서 검수 진행 후 안전하게 배송해 드립니다.",
  notes: [
    "해외 부티크에서 해외 배송 업체를 통해서 발송하기 때문에 배송에 지연이 발생할 수 있습니다. 상품의 정확한 진행 상황은 자주묻는질문(FAQ)을 통해 고객센터로 문의해주세요.",
    "해외 배송 업체를 통해 물품이 이동하는 경우에는 취소가 불가능합니다.",
  ],
};

function openSheet() {
  hideKeyboard();
  handleOpenBottomModal(EnumBottomModalCategory.OrderType, () => undefined, EnumScreenNames.ScreenPurchase);
}

/** Shows the transaction type, with a button to change it if the item allows that. */
export function PurchaseTransactionType({ purchase: { item, transactionType } }: { purchase: Purchase }) {
  const guard = useCheckIsVirtualBankIssued();
  if (item.isConsignment) return <FixedTransactionType {...fromLab} />;
  if (item.isOnlyInspection) return <FixedTransactionType {...fromAbroad} />;

  const heading = transactionType && headings[transactionType];
  const orderType = orderTypes.find(({ value }) => value === transactionType);
  const change = () => guard(openSheet);

  return (
    <>
      <Row style={styles.top}>
        <Lines>
          <Row>
            <StrongText>{heading?.title}</StrongText>
            {heading && <TradeBadge>{heading.badge}</TradeBadge>}
          </Row>
          {orderType && <PlainText>• {orderType.description}</PlainText>}
          {orderType?.notes && <TradeNotes notes={orderType.notes} />}
        </Lines>
        <SmallButton subject="거래방법" text="수정" onPress={change} />
      </Row>
      {transactionType && transactionType !== "INSPECTION" && <PurchaseChangeTransactionType onPress={change} />}
    </>
  );
}

function FixedTransactionType({ title, line, notes }: typeof fromAbroad) {
  return (
    <View style={styles.fixed}>
      <StrongText>{title}</StrongText>
      <TextList texts={[line]} textStyle={styles.line} />
      <TextList texts={notes} mark="*" textStyle={fonts.bodyText.regular12} />
    </View>
  );
}

function PurchaseChangeTransactionType({ onPress }: { onPress: () => void }) {
  return (
    <View style={styles.offer}>
      <StrongText style={styles.centred}>정품 여부가 불안하신가요?</StrongText>
      <HintText style={styles.centred}>
        가품 사기 걱정 없는 안전한 명품 거래를 원하신다면 VESK 명품 전문가의 정품 검수를 받아보세요.
      </HintText>
      <Row style={styles.offerButton}>
        <VeskButton
          text="정품 검수 거래로 변경하기"
          sizeType="Small"
          customContainerStyle={styles.red}
          onPress={onPress}
        />
      </Row>
    </View>
  );
}

const styles = StyleSheet.create({
  top: { alignItems: "flex-start" },
  fixed: { gap: 6 },
  line: { ...fonts.bodyText.regular14, color: colors.gray.gray800 },
  offer: { gap: 6, marginTop: 16, padding: 20, borderWidth: 1, borderColor: colors.gray.gray300 },
  centred: { textAlign: "center" },
  offerButton: { marginTop: 8 },
  red: { backgroundColor: colors.red.red800 },
});
