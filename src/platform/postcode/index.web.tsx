import { outsideAddress } from "../operatorLink";
import { WebView } from "../webView";
import type { PostcodePages } from "./types";

const pages: PostcodePages = {
  PostcodeSearch: ({ onReport }) => (
    <WebView source={{ uri: outsideAddress("postcode") }} onMessage={({ text }) => onReport(text)} />
  ),
};

export const { PostcodeSearch } = pages;
