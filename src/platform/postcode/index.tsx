import { Linking } from "react-native";
import { WebView, type WebViewProps } from "react-native-webview";
import type { PostcodePages } from "./types";

const SERVICE_SCRIPT = "https://t1.daumcdn.net/mapjsapi/bundle/postcode/prod/postcode.v2.js";
/** The service works only in a page that has a web address. */
const PAGE_ADDRESS = "https://postcode.map.daum.net/";
const OWN_PAGES = /^(about:|https:\/\/postcode\.map\.(daum\.net|kakao\.com)\/)/;

const html = `<!doctype html>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1">
<body style="margin:0">
<div id="search" style="position:fixed;top:0;right:0;bottom:0;left:0"></div>
<script src="${SERVICE_SCRIPT}"></script>
<script>
new daum.Postcode({
  animation: true,
  hideMapBtn: true,
  width: "100%",
  height: "100%",
  oncomplete: (address) => ReactNativeWebView.postMessage(JSON.stringify(address)),
}).embed(document.getElementById("search"), { autoClose: false });
</script>`;

const source = { html, baseUrl: PAGE_ADDRESS };

/** Links that leave the search, such as the one to its help, open in the phone's browser. */
const shouldLoadInSearch: WebViewProps["onShouldStartLoadWithRequest"] = ({ url, isTopFrame }) => {
  if (isTopFrame === false || OWN_PAGES.test(url)) return true;
  if (/^https?:/.test(url)) Linking.openURL(url).catch(() => undefined);
  return false;
};

const pages: PostcodePages = {
  PostcodeSearch: ({ onSelect }) => (
    <WebView
      source={source}
      onShouldStartLoadWithRequest={shouldLoadInSearch}
      onMessage={({ nativeEvent }) => onSelect(nativeEvent.data)}
    />
  ),
};

export const { PostcodeSearch } = pages;
