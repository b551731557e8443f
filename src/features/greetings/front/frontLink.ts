import { appConfig } from "@/config/appConfig";

const scheme = "vesk://";

/** What the operator wrote into the link of a front banner: where it leads, and how its buttons read. */
export function readFrontLink(deepLink = "") {
  const [path = "", ...pieces] = deepLink.replace(scheme, "").split("&");
  const parameters = new Map(pieces.map((piece) => piece.split("=")).map(([name = "", value = ""]) => [name, value]));
  return {
    target: `${appConfig.NAVER.iOS.serviceUrlSchemeIOS}://${path}`,
    canHide: Number(parameters.get("type") ?? Number.NaN) === 0,
    hideText: parameters.get("tn") || "오늘 다시 보지 않기",
    closeText: parameters.get("bn") || "닫기",
  };
}
