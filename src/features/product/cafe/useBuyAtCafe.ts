import { useCallback, useEffect, useRef } from "react";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import type { SellingGetItemDetailResult_Item } from "@/api/protocol/selling";
import { EnumScreenNames } from "@/config/screenNames";
import { buttonEvent } from "@/features/product/buttons/buttonEvent";
import { readCafeArticle, uploadArticle } from "@/features/product/cafe/cafeArticle";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { bottomModalVar, handleCloseBottomModal, handleOpenBottomModal } from "@/ui/overlay/bottomModal/bottomModal";
import { useWatchScreen } from "@/ui/overlay/layer/useWatchScreen";
import { closePopup, EnumPopupCategory, openPopup } from "@/ui/overlay/popup/centerPopup";

const SOLD = "거래 완료된 게시글 입니다.";
const UNREADABLE = "게시글을 불러오지 못했습니다.\n잠시 후 다시 시도해 주세요.";

/** Returns the function that opens the item's article in the cafe. The first time, the user must accept the terms. */
export function useBuyAtCafe(detail: SellingGetItemDetailResult_Item) {
  const logEvent = useLogEvent();
  const navigate = useTypeCastedNavigate();
  const watchScreen = useWatchScreen();
  const { id: itemId = "", crawlUrl, externalItemRedirectUrl } = detail.item ?? {};
  const readArticle = useCafeArticle(itemId, crawlUrl?.value);

  async function goToCafe() {
    if (!crawlUrl?.value) return;
    const isStillInFront = watchScreen();
    const { open: areTermsOpen } = bottomModalVar();
    const article = await readArticle().catch(() => undefined);
    // Closing the terms means "no".
    if (!isStillInFront() || bottomModalVar().open !== areTermsOpen) return;
    if (!article) return showMessage(UNREADABLE);
    if (!article.result.saleInfo?.isOnSale) return showMessage(SOLD);

    handleCloseBottomModal();
    navigate(EnumScreenNames.ScreenExternalItemDetailWebView, { path: externalItemRedirectUrl?.value ?? "" });
    logEvent(buttonEvent(EnumBrazeEventIds.tapPurchaseOradel, detail));
    VeskStorage.set(VeskStorageIds.ExternalItemTerms, true);
  }

  return () => {
    if (VeskStorage.getBoolean(VeskStorageIds.ExternalItemTerms)) return goToCafe();
    return handleOpenBottomModal("ExternalItem", goToCafe);
  };
}

function showMessage(title: string) {
  openPopup({ open: true, category: EnumPopupCategory.Popup, title, okText: "확인", action: closePopup });
}

/** Reads the article as soon as its URL is known. The returned function waits for it, and retries after a failure. */
function useCafeArticle(itemId: string, crawlUrl = "") {
  const pendingArticle = useRef<ReturnType<typeof readCafeArticle>>(undefined);

  const readArticle = useCallback(() => {
    pendingArticle.current ??= readCafeArticle(crawlUrl).then(
      (article) => {
        uploadArticle(itemId, crawlUrl, article).catch(() => undefined);
        return article;
      },
      (error) => {
        pendingArticle.current = undefined;
        throw error;
      },
    );
    return pendingArticle.current;
  }, [itemId, crawlUrl]);

  useEffect(() => {
    pendingArticle.current = undefined;
    if (crawlUrl) readArticle().catch(() => undefined);
  }, [crawlUrl, readArticle]);

  return readArticle;
}
