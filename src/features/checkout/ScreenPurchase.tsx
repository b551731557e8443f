import { StyleSheet, View } from "react-native";
import { PurchaseAddress } from "@/features/checkout/address/PurchaseAddress";
import { PurchaseCheckList } from "@/features/checkout/agreements/PurchaseCheckList";
import { CouponGuideIcon } from "@/features/checkout/coupons/CouponGuideIcon";
import { SelectedCouponSection } from "@/features/checkout/coupons/SelectedCouponSection";
import { CustomsLink, PurchasePersonalCode } from "@/features/checkout/customs/PurchasePersonalCode";
import { PurchasePaymentMethods } from "@/features/checkout/methods/PurchasePaymentMethods";
import { PurchaseTransactionType } from "@/features/checkout/orderType/PurchaseTransactionType";
import { PurchasePriceDescription } from "@/features/checkout/PurchasePriceDescription";
import { PurchaseSection } from "@/features/checkout/PurchaseSection";
import { PurchaseFloatingButton } from "@/features/checkout/pay/PurchaseFloatingButton";
import { PointGuideIcon, PurchasePoint } from "@/features/checkout/points/PurchasePoint";
import { useScreenPurchase } from "@/features/checkout/useScreenPurchase";
import { VeskProductInfo } from "@/features/checkout/VeskProductInfo";
import { PurchaseVirtualBankIssuedModal } from "@/features/checkout/virtualAccount/PurchaseVirtualBankIssuedModal";
import { PurchaseVirtualBankModal } from "@/features/checkout/virtualAccount/PurchaseVirtualBankModal";
import { KeyboardAwareScrollView } from "@/platform/keyboard";
import { HeaderCommon } from "@/ui/header/HeaderCommon";
import { VeskRootView } from "@/ui/layout/VeskRootView";
import { ModalBottomInPage } from "@/ui/overlay/inPageModal/ModalBottomInPage";

/** The checkout. Each change is sent to the server at once, and all amounts come from its responses. */
export function ScreenPurchase() {
  const { checkout, purchase, hasTransactionTypeChoice, onGoBack } = useScreenPurchase();
  const { isVirtualBankIssued = false, selectedVirtualBankMethod } = checkout;

  return (
    <VeskRootView>
      <HeaderCommon title="구매하기" leftAction={onGoBack} />
      {purchase && (
        <>
          <KeyboardAwareScrollView>
            <View style={checkout.btnLoading && styles.locked}>
              <VeskProductInfo item={purchase.item} onPressProductInfo={onGoBack} />
              {hasTransactionTypeChoice && (
                <PurchaseSection title="거래방법">
                  <PurchaseTransactionType purchase={purchase} />
                </PurchaseSection>
              )}
              <PurchaseSection title="배송주소">
                <PurchaseAddress selectedAddress={checkout.selectedAddress} />
              </PurchaseSection>
              {purchase.item.isOnlyInspection && (
                <PurchaseSection title="개인통관고유부호" subTitleNode={<CustomsLink />}>
                  <PurchasePersonalCode personalCode={checkout.personalCode} />
                </PurchaseSection>
              )}
              <PurchaseSection title="쿠폰" subTitleNode={<CouponGuideIcon />}>
                <SelectedCouponSection purchase={purchase} />
              </PurchaseSection>
              <PurchaseSection title="포인트" subTitleNode={<PointGuideIcon />}>
                <PurchasePoint purchase={purchase} isVirtualBankIssued={isVirtualBankIssued} />
              </PurchaseSection>
              <PurchaseSection title="결제금액">
                <PurchasePriceDescription purchase={purchase} />
              </PurchaseSection>
              <PurchaseSection title="결제방법">
                <PurchasePaymentMethods
                  purchase={purchase}
                  selectedPaymentMethod={checkout.selectedPaymentMethod}
                  selectedVirtualBankMethod={selectedVirtualBankMethod}
                />
              </PurchaseSection>
              <PurchaseSection>
                <PurchaseCheckList purchase={purchase} checkList={checkout.checkList} />
              </PurchaseSection>
            </View>
          </KeyboardAwareScrollView>
          <PurchaseFloatingButton checkout={checkout} />
          <PurchaseVirtualBankModal selectedVirtualBankMethod={selectedVirtualBankMethod} />
          {isVirtualBankIssued && <PurchaseVirtualBankIssuedModal purchase={purchase} />}
        </>
      )}
      <ModalBottomInPage />
    </VeskRootView>
  );
}

const styles = StyleSheet.create({ locked: { pointerEvents: "none" } });
