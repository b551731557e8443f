import { useAtomValue } from "jotai";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { ImgOrderKakaopay, ImgOrderKbpay, ImgOrderNaverpay, ImgOrderPayco } from "@/assets/images/payment";
import { GreyBox, PlainText, RedBadge, StrongText, TextList } from "@/features/checkout/blocks";
import { type AgencyMethod, isAgencyMethod } from "@/features/checkout/pay/payData";
import { kbInstallments, labelOf, MIN_INSTALLMENT_AMOUNT } from "@/features/payment/installments";
import { kbCardInstallmentVar } from "@/state/buying/brandPay";
import { handleSetSelectedPaymentMethod, type PaymentChoice, type Purchase } from "@/state/buying/checkout";
import { usePageVar } from "@/state/pageVar";
import { serverlessCardPromotionAtom } from "@/state/remoteSwitches/cardPromotion";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { screenWidth } from "@/tokens/screenSize";
import { Dropdown } from "@/ui/overlay/dropdown/Dropdown";
import { PressArea } from "@/ui/press/PressArea";

/** In the order of the checkout. */
const agencyMethods: Record<AgencyMethod, { label: string; face: ReactNode }> = {
  IAMPORT_CARD: { label: "신용/체크", face: <PlainText style={fonts.bodyText.medium14}>신용/체크</PlainText> },
  IAMPORT_NAVER_PAY: { label: "네이버페이", face: <ImgOrderNaverpay /> },
  IAMPORT_KAKAO_PAY: { label: "카카오페이", face: <ImgOrderKakaopay /> },
  IAMPORT_KB_PAY: { label: "KB Pay", face: <ImgOrderKbpay /> },
  IAMPORT_PAYCO: { label: "페이코", face: <ImgOrderPayco /> },
};

interface PurchaseGeneralPaymentProps {
  purchase: Purchase;
  selected?: PaymentChoice["paymentMethod"];
}

/** Shows the cards and wallets that the server allows for this purchase. */
export function PurchaseGeneralPayment({
  purchase: { allowedPaymentMethods, item },
  selected,
}: PurchaseGeneralPaymentProps) {
  const { kbCardPromotion } = useAtomValue(serverlessCardPromotionAtom);
  const offered = Object.keys(agencyMethods)
    .filter(isAgencyMethod)
    .filter((method) => allowedPaymentMethods?.includes(method));
  const price = item.price ?? 0;

  return (
    <View style={styles.block}>
      <View style={styles.grid}>
        {offered.map((method) => (
          <PressArea
            key={method}
            role="radio"
            label={agencyMethods[method].label}
            aria-checked={method === selected}
            style={[styles.button, method === selected && styles.selected]}
            onPress={() => handleSetSelectedPaymentMethod("General", method)}
          >
            {agencyMethods[method].face}
            {method === "IAMPORT_KB_PAY" && kbCardPromotion?.visible && (
              <View style={styles.corner}>
                <RedBadge>혜택</RedBadge>
              </View>
            )}
          </PressArea>
        ))}
      </View>
      {selected === "IAMPORT_KB_PAY" && price >= MIN_INSTALLMENT_AMOUNT && <PurchaseKBInstallment price={price} />}
    </View>
  );
}

function PurchaseKBInstallment({ price }: { price: number }) {
  const settings = useAtomValue(serverlessCardPromotionAtom);
  const months = usePageVar(kbCardInstallmentVar);
  const options = kbInstallments(price, settings);
  const promotion = settings.kbCardPromotion;

  return (
    <>
      {options.length > 0 && (
        <Dropdown
          virtualAccount
          datas={options}
          placeholder="할부를 선택해주세요"
          selectedValue={labelOf(options, months)}
          setSelectedValue={({ value }) => kbCardInstallmentVar(value)}
        />
      )}
      {promotion?.visible && (
        <GreyBox>
          <StrongText style={fonts.label.bold14}>{promotion.title}</StrongText>
          <PlainText>{promotion.subTitle}</PlainText>
          <TextList texts={promotion.desc ?? []} />
        </GreyBox>
      )}
    </>
  );
}

const GAP = 8;

const styles = StyleSheet.create({
  block: { gap: 12, paddingTop: 4, paddingBottom: 10 },
  grid: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center", gap: GAP },
  button: {
    width: Math.floor((screenWidth - 40 - 2 * GAP) / 3),
    height: screenWidth * 0.133,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1.3,
    borderRadius: 4,
    borderColor: colors.gray.gray300,
  },
  selected: { borderColor: colors.gray.gray900 },
  corner: { position: "absolute", top: -4, right: -8 },
});
