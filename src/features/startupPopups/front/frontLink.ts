import { appConfig } from "@/config/appConfig";

const scheme = "vesk://";

/** Reads a front banner's link, which also contains the settings of the banner's buttons. */
export function parseFrontLink(deepLink = "") {
  const [path = "", ...parts] = deepLink.replace(scheme, "").split("&");
  const parameters = new Map(parts.map((part) => part.split("=")).map(([name = "", value = ""]) => [name, value]));
  return {
    target: `${appConfig.NAVER.iOS.serviceUrlSchemeIOS}://${path}`,
    canHide: Number(parameters.get("type") ?? Number.NaN) === 0,
    hideText: parameters.get("tn") || "오늘 다시 보지 않기",
    closeText: parameters.get("bn") || "닫기",
  };
}
