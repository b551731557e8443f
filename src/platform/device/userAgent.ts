export interface BrowserFacts {
  os: "android" | "ios";
  systemVersion: string;
  model: string;
  isTablet: boolean;
  browserName: string;
  browserVersion: string;
}

/** The order matters: user agents of later browsers also contain names of earlier ones. */
const browsers = [
  { name: "Safari", version: /Version\/([\d.]+)/ },
  { name: "Chrome", version: /Chrome\/([\d.]+)/ },
  { name: "Firefox", version: /Firefox\/([\d.]+)/ },
  { name: "Samsung Internet", version: /SamsungBrowser\/([\d.]+)/ },
  { name: "Edge", version: /Edg\w*\/([\d.]+)/ },
];

export function describeUserAgent(userAgent: string): BrowserFacts {
  const [, appleModel] = /(iPhone|iPad)/.exec(userAgent) ?? [];
  const [, appleVersion = ""] = /OS (\d+(?:_\d+)*) like Mac/.exec(userAgent) ?? [];
  const [, androidVersion, androidModel] = /Android ([\d.]+)(?:; ([^;)]+))?/.exec(userAgent) ?? [];
  const browser = browsers.findLast(({ version }) => version.test(userAgent));
  const browserVersion = browser?.version.exec(userAgent)?.[1] ?? "";

  return {
    os: appleModel ? "ios" : "android",
    systemVersion: appleVersion.replaceAll("_", ".") || androidVersion || browserVersion,
    model: appleModel ?? androidModel ?? browser?.name ?? "",
    isTablet: appleModel === "iPad" || (androidVersion !== undefined && !userAgent.includes("Mobile")),
    browserName: browser?.name ?? "",
    browserVersion,
  };
}
