import { useRef } from "react";
import { isRecord } from "@/api/isRecord";
import { isMessageForUser } from "@/api/serverError";
import { appConfig } from "@/config/appConfig";
import { useProviderPage } from "@/features/payment/openPayments/useProviderPage";
import { readPageMessage } from "@/features/webView/page/pageMessage";
import type { PageMessage, WebViewHandle } from "@/platform/webView/types";
import { useRouteParam } from "@/routes/useRouteParam";
import { userVar } from "@/state/user/session";
import { closePopup, EnumPopupCategory, openPopup } from "@/ui/overlay/popup/centerPopup";

const EnumTossQuickTransfer = {
  QUICK_TRANSFER_PAGE_LOAD_END: "QUICK_TRANSFER_PAGE_LOAD_END",
  QUICK_TRANSFER_SUCCESS: "QUICK_TRANSFER_SUCCESS",
  QUICK_TRANSFER_FAIL: "QUICK_TRANSFER_FAIL",
  USER_CANCEL: "USER_CANCEL",
  INVALID_CARD_COMPANY: "INVALID_CARD_COMPANY",
} as const;

function showTransferCancelled(reason?: string) {
  openPopup({
    open: true,
    category: EnumPopupCategory.ContentAndCancel,
    title: "퀵계좌이체가 취소되었습니다.",
    subTitle: reason || "퀵계좌이체가 취소되었습니다.\n 다시 시도해주세요.",
    okText: "확인",
    cancelText: "취소",
    btnFullWidth: true,
    action: closePopup,
  });
}

function reasonOf(errorData: unknown) {
  const reason = isRecord(errorData) ? errorData.message : undefined;
  return typeof reason === "string" && isMessageForUser(reason) ? reason : undefined;
}

export function useScreenTossQuickTransfer() {
  const { purchase } = useRouteParam("ScreenTossQuickTransfer");
  const page = useRef<WebViewHandle>(null);
  const hasLoaded = useRef(false);
  const { hasEnded, endOnce, awaitConfirmation, cancelAndLeave } = useProviderPage(purchase, {
    explainClosing: showTransferCancelled,
  });

  const cancel = (reason?: string) => endOnce(() => cancelAndLeave(() => showTransferCancelled(reason)));

  function sendPurchaseToPage() {
    // The page loads a second time when the buyer goes back from the provider's page.
    if (hasLoaded.current) return cancel();
    hasLoaded.current = true;
    // Includes the access token. Only our own pages may receive it, never the page of a provider.
    page.current?.postTo(appConfig.tossQuickTransfer, JSON.stringify({ purchase, user: userVar() }));
  }

  function onMessage(message: PageMessage) {
    const { key, errorData } = readPageMessage(message, appConfig.tossQuickTransfer);
    switch (key) {
      case EnumTossQuickTransfer.QUICK_TRANSFER_PAGE_LOAD_END:
        return sendPurchaseToPage();
      case EnumTossQuickTransfer.QUICK_TRANSFER_SUCCESS:
        return endOnce(() => awaitConfirmation());
      case EnumTossQuickTransfer.QUICK_TRANSFER_FAIL:
        return cancel(reasonOf(errorData));
      case EnumTossQuickTransfer.INVALID_CARD_COMPANY:
        return cancel("알 수 없는 카드사입니다.");
      case EnumTossQuickTransfer.USER_CANCEL:
        return cancel();
    }
  }

  return { page, hasEnded, onMessage };
}
