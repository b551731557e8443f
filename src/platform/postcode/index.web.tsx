import { outsideServiceUrl } from "../operatorLink";
import { WebView } from "../webView";
import type { PostcodePages } from "./types";

const pages: PostcodePages = {
  PostcodeSearch: ({ onSelect }) => (
    <WebView source={{ uri: outsideServiceUrl("postcode") }} onMessage={({ text }) => onSelect(text)} />
  ),
};

export const { PostcodeSearch } = pages;
