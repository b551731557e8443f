import { useReactiveVar } from "@apollo/client/react";
import { useEffect, useRef } from "react";
import { type Actions, dispatchMessage } from "@/features/webView/bridge/message";
import { getInitialSheetMessage } from "@/features/webView/page/getInitialPageData";
import { handleOpenStackWebview } from "@/navigation/links/linkVariables";
import { FAQ_COMMON, PRIVACY_POLICY, SERVICE_USAGE_POLICY } from "@/navigation/links/webPages";
import type { PageMessage, WebViewHandle } from "@/platform/webView/types";
import {
  EnumSheetViewCategory,
  modalStack,
  modalStackUrlVar,
  popFromModalStack,
} from "@/ui/overlay/modalStack/modalStack";

const titles = new Map([
  [PRIVACY_POLICY, "개인정보처리방침"],
  [SERVICE_USAGE_POLICY, "이용 약관"],
  [FAQ_COMMON, "자주 묻는 질문"],
]);

const closeModal = () => popFromModalStack(EnumSheetViewCategory.WebView);

const actions: Actions<undefined> = {
  BACK: closeModal,
  FAQ: () => handleOpenStackWebview(FAQ_COMMON),
};

/** Does nothing if the sheet has been opened again. */
function clearAddress() {
  const { stack, action } = modalStack();
  const isReopened = stack.some(({ category }) => category === "WebView") && action?.originalCategory !== "WebView";
  if (!isReopened) modalStackUrlVar({ stackUrl: "" });
}

export function useWebViewStackModal() {
  const { stackUrl } = useReactiveVar(modalStackUrlVar);
  const webViewRef = useRef<WebViewHandle>(null);
  useEffect(() => clearAddress, []);

  return {
    stackUrl,
    getHeaderTitle: titles.get(stackUrl) ?? "",
    closeModal,
    webViewRef,
    sendCodePushVersion: () => webViewRef.current?.post(getInitialSheetMessage()),
    onMessageReceive: ({ text }: PageMessage) => dispatchMessage(text, actions, undefined),
  };
}
