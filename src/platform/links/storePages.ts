import { readField, toPlainAddress } from "./intent";

/** Where the stores have an app. */
interface App {
  appStoreId?: number;
  androidPackage?: string;
}

/** The apps of cards, banks and carriers that payment pages open, by the scheme of their links. */
const apps = new Map<string, App>([
  ["chaipayment", { androidPackage: "finance.chai.app" }],
  ["citimobileapp", { appStoreId: 1179759666, androidPackage: "kr.co.citibank.citimobile" }],
  ["cloudpay", { appStoreId: 847268987, androidPackage: "com.hanaskard.paycla" }],
  ["com.wooricard.smartapp", { androidPackage: "com.wooricard.smartapp" }],
  ["com.wooricard.wcard", { appStoreId: 1499598869 }],
  ["hanawalletmembers", { appStoreId: 1038288833 }],
  ["hdcardappcardansimclick", { appStoreId: 702653088, androidPackage: "com.hyundaicard.appcard" }],
  ["ispmobile", { appStoreId: 369125087, androidPackage: "kvp.jjy.MispAndroid320" }],
  ["kakaobank", { appStoreId: 1258016944, androidPackage: "com.kakaobank.channel" }],
  ["kakaotalk", { appStoreId: 362057947, androidPackage: "com.kakao.talk" }],
  ["kb-acp", { appStoreId: 695436326, androidPackage: "com.kbcard.cxh.appcard" }],
  ["kb-bankpay", { androidPackage: "com.kbstar.liivbank" }],
  ["kftc-bankpay", { appStoreId: 398456030, androidPackage: "com.kftc.bankpay.android" }],
  ["kn-bankpay", { androidPackage: "com.knb.psb" }],
  ["kpay", { androidPackage: "com.inicis.kpay" }],
  ["ktauthexternalcall", { androidPackage: "com.kt.ktauth" }],
  ["lguthepay-xpay", { appStoreId: 760098906, androidPackage: "com.lguplus.paynow" }],
  ["liivbank", { appStoreId: 1126232922 }],
  ["lmslpay", { appStoreId: 473250588, androidPackage: "com.lottemembers.android" }],
  ["lotteappcard", { appStoreId: 688047200, androidPackage: "com.lcacApp" }],
  ["lottesmartpay", { appStoreId: 668497947 }],
  ["lpayapp", { appStoreId: 1036098908, androidPackage: "com.lotte.lpay" }],
  ["mg-bankpay", { androidPackage: "kr.co.kfcc.mobilebank" }],
  ["mpocket.online.ansimclick", { appStoreId: 535125356, androidPackage: "kr.co.samsungcard.mpocket" }],
  ["naversearchthirdlogin", { appStoreId: 393499958 }],
  ["newsmartpib", { appStoreId: 1470181651 }],
  ["nhallonepayansimclick", { appStoreId: 1177889176, androidPackage: "nh.smart.nhallonepay" }],
  ["nhb-bankpay", { androidPackage: "com.nh.cashcardapp" }],
  ["payco", { appStoreId: 924292102, androidPackage: "com.nhnent.payapp" }],
  ["shinhan-sr-ansimclick", { appStoreId: 572462317, androidPackage: "com.shcard.smartpay" }],
  ["shinsegaeeasypayment", { appStoreId: 666237916, androidPackage: "com.ssg.serviceapp.android.egiftcertificate" }],
  ["smailapp", { androidPackage: "com.shinhan.smartcaremgr" }],
  ["smilepayapp", { androidPackage: "com.mysmilepay.app" }],
  ["supertoss", { appStoreId: 839333328, androidPackage: "viva.republica.toss" }],
  ["tauthlink", { androidPackage: "com.sktelecom.tauth" }],
  ["ukbanksmartbanknonloginpay", { appStoreId: 1178872627, androidPackage: "com.kbankwith.smartbank" }],
  ["upluscorporation", { androidPackage: "com.lguplus.smartotp" }],
  ["wooribank", { androidPackage: "com.wooribank.smart.npib" }],
  ["wooripay", { appStoreId: 1201113419 }],
]);

const findApp = (address: string) => apps.get(address.split(":", 1)[0]?.toLowerCase() ?? "");

/** The page in the App Store of the app that opens the address. */
export function getAppStorePage(address: string): string | undefined {
  const id = findApp(address)?.appStoreId;
  return id ? `https://apps.apple.com/app/id${id}` : undefined;
}

/** If neither the address nor its scheme tells the app, it is nearly always this messenger. */
const MESSENGER = "com.kakao.talk";

/** The schemes of calls, messages and the store, whose apps belong to the system. */
const SYSTEM_SCHEMES = /^(tel|sms|smsto|mailto|market):/i;

/** The page in Android's store of the app that opens the address. Undefined for system apps. */
export function getPlayStorePage(address: string): string | undefined {
  const plain = toPlainAddress(address);
  if (SYSTEM_SCHEMES.test(plain)) return undefined;
  const id = readField(address, "package") || findApp(plain)?.androidPackage || MESSENGER;
  return `https://play.google.com/store/apps/details?${new URLSearchParams({ id, hl: "ko" })}`;
}
