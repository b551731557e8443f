import { makeVar } from "@apollo/client/cache";
import { EnumBottomModalCategory, handleOpenBottomModal } from "@/ui/popup/bottomModal";
import { EnumSheetViewCategory, modalStackUrlVar, pushOntoModalStack } from "@/ui/popup/modalStack";

interface BottomWebPage {
  url: string;
  title: string | null;
}

/** What the web page in the bottom sheet shows. */
export const deepLinkModalWebViewVar = makeVar<BottomWebPage>({ url: "", title: null });

function handleDeepLinkModalWebViewVar(page: BottomWebPage) {
  deepLinkModalWebViewVar(page);
}

/** Shows a web page in a sheet over the current screen; one that is open turns to the page. */
export function handleOpenBottomWebview(url: string, title: string) {
  handleOpenBottomModal(EnumBottomModalCategory.WebViewBottomCommon);
  handleDeepLinkModalWebViewVar({ url, title });
}

/** Shows a web page over whatever sheet is open; one that shows a page already turns to this one. */
export function handleOpenStackWebview(stackUrl: string) {
  modalStackUrlVar({ stackUrl });
  pushOntoModalStack({ category: EnumSheetViewCategory.WebView, viewOnly: true });
}

/** The invitation code that a link brought along, for the sheet that takes it. */
export const promotionCodeVar = makeVar("");
