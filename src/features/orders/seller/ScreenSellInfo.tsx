import { ScrollView, StyleSheet, View } from "react-native";
import { EnumAmplitudeReferral } from "@/analytics/values";
import { FAQButton } from "@/features/faq/FAQButton";
import { useHideOverText } from "@/features/faq/useHideOverText";
import { CardItemInfo } from "@/features/orders/cards/CardItemInfo";
import { OrderStatusBar } from "@/features/orders/progress/bars";
import { FloatingButtonDirectTransaction } from "@/features/orders/seller/actions/FloatingButtonDirectTransaction";
import { FloatingButtonReviewCheck } from "@/features/orders/seller/actions/FloatingButtonReviewCheck";
import { FloatingButtonSellInfo } from "@/features/orders/seller/actions/FloatingButtonSellInfo";
import { sellerFooter } from "@/features/orders/seller/actions/sellerFooter";
import { SellInfoRegistration } from "@/features/orders/seller/sections/SellInfoRegistration";
import { useScreenSellInfo } from "@/features/orders/seller/useScreenSellInfo";
import type { ScreenParams } from "@/routes/screenParams";
import { useRouteParam } from "@/routes/useRouteParam";
import type { SoldPurchase } from "@/state/selling/sellInfo";
import { FailureNotice } from "@/ui/failure/FailureNotice";
import { Sections } from "@/ui/failure/Sections";
import { HeaderCommon } from "@/ui/header/HeaderCommon";
import { VeskRootView } from "@/ui/layout/VeskRootView";
import { Spinner } from "@/ui/loading/Spinner";

export function ScreenSellInfo() {
  const params = useRouteParam("ScreenSellInfo");
  // The key resets the page when a link changes the sale of the open page.
  return <SellInfo key={params.purchaseId} params={params} />;
}

function SellInfo({ params }: { params: ScreenParams["ScreenSellInfo"] }) {
  const { purchase, hasFailed, load, ...page } = useScreenSellInfo(params);
  return (
    <VeskRootView>
      <HeaderCommon title="판매 정보" />
      {purchase && <Sale purchase={purchase} {...page} />}
      {!purchase &&
        (hasFailed ? <FailureNotice message="판매 정보를 불러오지 못했습니다." onRetry={load} /> : <Spinner button />)}
    </VeskRootView>
  );
}

type SaleProps = Omit<ReturnType<typeof useScreenSellInfo>, "purchase" | "hasFailed" | "load"> & {
  purchase: SoldPurchase;
};

function Sale({
  purchase,
  sellInfo,
  selectedAddress,
  bankList,
  settlementLoading,
  buyerReview,
  cancelableUntil,
}: SaleProps) {
  const { faqBottom, action } = sellerFooter(purchase, buyerReview.review);
  const { isHidden, page, scroll, text } = useHideOverText(faqBottom);
  const hasAccount = sellInfo.settlementMethodId !== "";

  return (
    <View style={styles.page} {...page}>
      <ScrollView {...scroll}>
        <Sections subject={purchase}>
          <CardItemInfo purchase={purchase} screenInfo={EnumAmplitudeReferral.SoldInfoPage} />
          <OrderStatusBar purchase={purchase} />
          <SellInfoRegistration
            purchase={purchase}
            sellInfo={sellInfo}
            bankList={bankList}
            selectedAddress={selectedAddress}
            settlementLoading={settlementLoading}
            priceCard={text}
          />
        </Sections>
      </ScrollView>
      <FAQButton bottom={faqBottom} isHidden={isHidden} />
      {action === "invoice" && (
        <FloatingButtonSellInfo
          enabled={hasAccount && selectedAddress !== undefined}
          cancelableUntil={cancelableUntil}
        />
      )}
      {action === "askToConfirm" && (
        <FloatingButtonDirectTransaction
          purchase={purchase}
          checked={sellInfo.checked}
          isSettlementIdExisted={hasAccount}
        />
      )}
      {!action && <FloatingButtonReviewCheck review={buyerReview.review} reload={buyerReview.reload} />}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
