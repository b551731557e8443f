import { useReactiveVar } from "@apollo/client/react";
import { useEffect, useRef } from "react";
import { type Actions, dispatchMessage } from "@/features/webView/bridge/message";
import { sheetLoadPush } from "@/features/webView/page/loadPush";
import { handleOpenStackWebview } from "@/navigation/links/linkVariables";
import { FAQ_COMMON, PRIVACY_POLICY, SERVICE_USAGE_POLICY } from "@/navigation/links/webPages";
import type { PageMessage, WebViewHandle } from "@/platform/webView/types";
import { EnumSheetViewCategory, modalStack, modalStackUrlVar, popFromModalStack } from "@/ui/popup/modalStack";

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

/** Unless the sheet has been asked for again meanwhile. */
function forgetAddress() {
  const { stack, action } = modalStack();
  const isAskedFor = stack.some(({ category }) => category === "WebView") && action?.originalCategory !== "WebView";
  if (!isAskedFor) modalStackUrlVar({ stackUrl: "" });
}

export function useWebViewStackModal() {
  const { stackUrl } = useReactiveVar(modalStackUrlVar);
  const webViewRef = useRef<WebViewHandle>(null);
  useEffect(() => forgetAddress, []);

  return {
    stackUrl,
    getHeaderTitle: titles.get(stackUrl) ?? "",
    closeModal,
    webViewRef,
    sendCodePushVersion: () => webViewRef.current?.post(sheetLoadPush()),
    onMessageReceive: ({ text }: PageMessage) => dispatchMessage(text, actions, undefined),
  };
}
