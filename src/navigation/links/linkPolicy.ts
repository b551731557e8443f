import { openFromPage } from "@/platform/links";
import { loadsInView } from "@/platform/webView/origin";

/**
 * For a web view's `shouldLoad`: web pages load in the view, all other addresses open in their app. Calls `onFailure` if
 * nothing has opened.
 */
export function onShouldStartLoadWithRequest(address: string, onFailure = () => {}): boolean {
  if (loadsInView(address)) return true;
  openFromPage(address).catch(onFailure);
  return false;
}
