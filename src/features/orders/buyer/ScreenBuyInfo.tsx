import { ScrollView, StyleSheet, View } from "react-native";
import { EnumAmplitudeReferral } from "@/analytics/values";
import { PopUpStarReview } from "@/features/appReview/PopUpStarReview";
import { useHideOverText } from "@/features/faq/useHideOverText";
import { buyerFooter } from "@/features/orders/buyer/actions/buyerFooter";
import { FloatingButtonBuyInfo } from "@/features/orders/buyer/actions/FloatingButtonBuyInfo";
import { BottomSheetCardItemInfo } from "@/features/orders/buyer/cancel/BottomSheetCardItemInfo";
import { CanclePurchaseButton } from "@/features/orders/buyer/cancel/CanclePurchaseButton";
import {
  CardBuyInfoPayment,
  CardEarnPoint,
  CardPersonalCodeInfo,
  CardRefundPriceInfo,
  FormBuyInfoAddress,
} from "@/features/orders/buyer/infoCards";
import { useScreenBuyInfo } from "@/features/orders/buyer/useScreenBuyInfo";
import { CardItemInfo } from "@/features/orders/cards/CardItemInfo";
import { CardTotalPriceInfoWithHtml } from "@/features/orders/cards/CardTotalPriceInfoWithHtml";
import { isCancelledOrder, isDirect } from "@/features/orders/order";
import { OrderStatusBar } from "@/features/orders/progress/bars";
import type { ScreenParams } from "@/routes/screenParams";
import { useRouteParam } from "@/routes/useRouteParam";
import { FailureNotice } from "@/ui/failure/FailureNotice";
import { Sections } from "@/ui/failure/Sections";
import { HeaderCommon } from "@/ui/header/HeaderCommon";
import { VeskRootView } from "@/ui/layout/VeskRootView";
import { Spinner } from "@/ui/loading/Spinner";
import { BottomSheetLBGeneral } from "@/ui/overlay/screenSheet/BottomSheetLBGeneral";

export function ScreenBuyInfo() {
  const params = useRouteParam("ScreenBuyInfo");
  // The key resets the page when a link changes the order of the open page.
  return <BuyInfo key={params.purchaseId} params={params} />;
}

function BuyInfo({ params }: { params: ScreenParams["ScreenBuyInfo"] }) {
  const page = useScreenBuyInfo(params);
  const { purchase } = page;
  const footer = purchase && buyerFooter(purchase, page.review);
  const faq = useHideOverText(footer?.faqBottom ?? 0);

  return (
    <VeskRootView>
      <HeaderCommon title="구매 정보" leftAction={page.goBack} />
      {!purchase &&
        (page.hasFailed ? (
          <FailureNotice message="구매 정보를 불러오지 못했습니다." onRetry={page.reload} />
        ) : (
          <Spinner button />
        ))}
      {purchase && (
        <View style={styles.page} {...faq.page}>
          <ScrollView {...faq.scroll}>
            <Sections subject={purchase}>
              <CardItemInfo purchase={purchase} screenInfo={EnumAmplitudeReferral.BuyInfoPage} />
              <OrderStatusBar
                purchase={purchase}
                buyInfo
                cancelButton={<CanclePurchaseButton purchase={purchase} onCancleCallback={page.onCancleCallback} />}
              />
              {!isDirect(purchase) && (
                <FormBuyInfoAddress
                  shippingAddress={purchase.shippingAddress}
                  nickname={purchase.buyerDeliveryName ?? ""}
                />
              )}
              {purchase.item.isOnlyInspection && <CardPersonalCodeInfo purchase={purchase} />}
              {purchase.payments && <CardBuyInfoPayment purchase={purchase} />}
              <View {...faq.text}>
                <CardTotalPriceInfoWithHtml purchase={purchase} />
                {isCancelledOrder(purchase) && <CardRefundPriceInfo purchase={purchase} />}
              </View>
              <CardEarnPoint purchaseData={purchase} />
            </Sections>
          </ScrollView>
          <FloatingButtonBuyInfo
            purchase={purchase}
            isFaqHidden={faq.isHidden}
            reviewPostData={page.review}
            setPurchaseData={page.setPurchase}
            setOpenReport={page.setFeedbackOpen}
          />
          <BottomSheetLBGeneral autoHeight isVisible={page.isRepurchaseOffered} onPress={page.closeRepurchase}>
            <BottomSheetCardItemInfo purchase={purchase} closeFunc={page.closeRepurchase} />
          </BottomSheetLBGeneral>
          <PopUpStarReview open={page.isFeedbackOpen} setter={page.setFeedbackOpen} />
        </View>
      )}
    </VeskRootView>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
