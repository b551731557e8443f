import { makeVar } from "@apollo/client/cache";
import { EnumBottomModalCategory, handleOpenBottomModal } from "@/ui/overlay/bottomModal/bottomModal";
import { EnumSheetViewCategory, modalStackUrlVar, pushOntoModalStack } from "@/ui/overlay/modalStack/modalStack";

interface BottomWebPage {
  url: string;
  title: string | null;
}

/** The web page in the bottom sheet. */
export const deepLinkModalWebViewVar = makeVar<BottomWebPage>({ url: "", title: null });

function handleDeepLinkModalWebViewVar(page: BottomWebPage) {
  deepLinkModalWebViewVar(page);
}

/** Shows a web page in the bottom sheet. Replaces the page if the sheet is already open. */
export function handleOpenBottomWebview(url: string, title: string) {
  handleOpenBottomModal(EnumBottomModalCategory.WebViewBottomCommon);
  handleDeepLinkModalWebViewVar({ url, title });
}

/** Shows a web page above all open sheets. Replaces the page if one is already open there. */
export function handleOpenStackWebview(stackUrl: string) {
  modalStackUrlVar({ stackUrl });
  pushOntoModalStack({ category: EnumSheetViewCategory.WebView, viewOnly: true });
}

/** The invitation code from a link, for the invitation sheet. */
export const promotionCodeVar = makeVar("");
