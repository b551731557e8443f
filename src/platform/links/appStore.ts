/** The ids of the apps that payment pages open, by the scheme of their links, which do not name the app. */
const ids = new Map([
  ["citimobileapp", 1179759666],
  ["cloudpay", 847268987],
  ["com.wooricard.wcard", 1499598869],
  ["hanawalletmembers", 1038288833],
  ["hdcardappcardansimclick", 702653088],
  ["ispmobile", 369125087],
  ["kakaobank", 1258016944],
  ["kakaotalk", 362057947],
  ["kb-acp", 695436326],
  ["kftc-bankpay", 398456030],
  ["lguthepay-xpay", 760098906],
  ["liivbank", 1126232922],
  ["lmslpay", 473250588],
  ["lotteappcard", 688047200],
  ["lottesmartpay", 668497947],
  ["lpayapp", 1036098908],
  ["mpocket.online.ansimclick", 535125356],
  ["naversearchthirdlogin", 393499958],
  ["newsmartpib", 1470181651],
  ["nhallonepayansimclick", 1177889176],
  ["payco", 924292102],
  ["shinhan-sr-ansimclick", 572462317],
  ["shinsegaeeasypayment", 666237916],
  ["supertoss", 839333328],
  ["ukbanksmartbanknonloginpay", 1178872627],
  ["wooripay", 1201113419],
]);

/** The page in the App Store of the app that opens the address. */
export function getAppStorePage(address: string): string | undefined {
  const id = ids.get(address.split(":", 1)[0]?.toLowerCase() ?? "");
  return id ? `https://apps.apple.com/app/id${id}` : undefined;
}
