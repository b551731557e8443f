import { goToChatRoom } from "@/navigation/links/chatRoom";
import { openCafe, openInstagram, openKakaoChannel } from "@/navigation/links/outsideApps";
import type { Target } from "@/navigation/links/target";
import { feed, goToMomentPostScreen, post, titledFeed } from "@/navigation/links/targets/community";
import { order } from "@/navigation/links/targets/orders";
import {
  attendanceCampaign,
  brand,
  campaign,
  consignmentItem,
  coupons,
  deck,
  goToDidirerudLandingPage,
  goToItemDraftsByRejected,
  goToPageInRoot,
  inviteCode,
  item,
  luckyDraw,
  seller,
} from "@/navigation/links/targets/screens";
import { goToAboutMyPage, goToSellerLevel, home, homeDeck, search } from "@/navigation/links/targets/tabs";
import {
  addressInPage,
  addressInSheet,
  contents,
  customerChat,
  document,
  faq,
  goToDidiRerudReg,
  goToWebViewWithUserInfo,
  inquiry,
  inviteWithCode,
  outsidePage,
  overHome,
  partnerPage,
  promotion,
  registrationInHome,
  share,
  titledPage,
  veskModal,
  veskPage,
  webSheet,
} from "@/navigation/links/targets/webViews";
import {
  DIDIRERUD_CONTENTS,
  INVITE_URL,
  SERVICE_GUIDELINE,
  SHOWROOM_URL,
  VESK_CHALLENGE,
} from "@/navigation/links/webPages";
import { doNothing } from "@/state/doNothing";
import { textAfter } from "@/ui/format/link";

/** The text that a rule looks for in a link's path, including its query. */
type Match = { has: string } | { is: string };

export type LinkRule = Match & {
  to: Target;
  /**
   * Visitors must sign in first. Afterwards, true opens the same target as `to`, and a target opens that one instead.
   */
  signIn?: true | Target;
};

const chatRoom: Target = ({ path }, app) => goToChatRoom(textAfter(path, "chat-room/"), app);
const guide = webSheet(SERVICE_GUIDELINE, "서비스 이용 방법");

/**
 * The first matching rule applies, so the order matters: "messages/purchases" is before "messages", and "sell" also
 * matches "seller". A link without a matching rule opens Home.
 */
export const rules: readonly LinkRule[] = [
  { is: "", to: home },
  { has: "consignment-item", to: consignmentItem },
  { has: "home", to: homeDeck },
  { has: "decks", to: deck },
  { has: "search", to: search },
  { has: "chat-room", to: chatRoom },
  { has: "sell", to: goToPageInRoot("StackSell", {}), signIn: goToPageInRoot("StackSell", { afterLogin: true }) },
  { has: "styles", to: feed },
  { has: "style-tab", to: feed },
  { is: "my-page", to: goToAboutMyPage("ScreenMy"), signIn: true },
  { has: "my-page/settings", to: goToAboutMyPage("ScreenMySetting"), signIn: true },
  { has: "my-page/shipping-addresses", to: goToPageInRoot("ScreenMyAddress"), signIn: true },
  { has: "my-page/settlement-methods", to: goToAboutMyPage("ScreenMySetting"), signIn: true },
  { has: "my-page/brand-pay", to: goToAboutMyPage("ScreenMySetting"), signIn: true },
  { has: "my-page/coupons", to: coupons, signIn: true },
  { has: "notifications", to: goToPageInRoot("ScreenNotification"), signIn: true },
  // The page of this old link no longer exists. Without this rule, the link would open the list of chats.
  { has: "messages/purchases", to: doNothing },
  { has: "messages", to: goToPageInRoot("ScreenChatRoomList"), signIn: true },
  { has: "inquery", to: inquiry },
  { has: "lucky-draw-campaign", to: luckyDraw },
  { has: "rejected-items", to: goToItemDraftsByRejected },
  { has: "purchases", to: order },
  { has: "users", to: seller },
  { has: "contents-web", to: contents },
  { has: "how-to-use", to: overHome(guide) },
  { has: "offline-showroom", to: overHome(webSheet(SHOWROOM_URL, "베스크 쇼룸")) },
  { has: "promotion", to: promotion },
  { has: "vesk-points-invite-code", to: inviteCode, signIn: true },
  { has: "vesk-points", to: goToPageInRoot("ScreenMyPoint"), signIn: true },
  { has: "vesk-notice", to: guide },
  { has: "channelTalk", to: overHome(customerChat) },
  { has: "designers", to: brand },
  { has: "vesk-fifty-items", to: goToDidirerudLandingPage, signIn: true },
  { has: "vesk-partner", to: partnerPage },
  { has: "didirerud", to: goToWebViewWithUserInfo(DIDIRERUD_CONTENTS) },
  { has: "vesk-registration", to: goToDidiRerudReg, signIn: registrationInHome },
  { has: "favorite", to: goToAboutMyPage("ScreenMyLike"), signIn: true },
  { has: "my-page/buy", to: goToAboutMyPage("ScreenMyBuy"), signIn: true },
  { has: "my-page/sale", to: goToAboutMyPage("ScreenMySell"), signIn: true },
  {
    has: "keyword-noti-setting",
    to: goToPageInRoot("ScreenKeywordSetting", { routeDeepLink: true, listTitle: "키워드 알림 설정" }),
    signIn: true,
  },
  { has: "share-url", to: share },
  { has: "vesk-page", to: veskPage },
  { has: "vesk-modal", to: veskModal },
  { has: "vesk-webview-page", to: titledFeed("vesk-webview-page") },
  { has: "vesk-for-style", to: titledFeed("vesk-for-style") },
  { has: "vesk-bottom-webview", to: addressInSheet },
  { has: "vesk-webview-modal", to: addressInSheet },
  { has: "vesk-webview-push", to: titledPage("push") },
  { has: "vesk-webview", to: titledPage("navigate") },
  { has: "vesk-webpage", to: addressInPage },
  { has: "attendance-campaigns", to: attendanceCampaign },
  { has: "campaigns", to: campaign },
  { has: "campaign-sections", to: campaign },
  { has: "vesk-challenge", to: webSheet(VESK_CHALLENGE) },
  { has: "notion", to: document },
  { has: "items", to: item },
  { has: "invite-bottom-modal", to: inviteWithCode, signIn: true },
  { has: "invite-web-view", to: goToWebViewWithUserInfo(INVITE_URL), signIn: true },
  { has: "vesk-level", to: goToSellerLevel, signIn: true },
  { has: "vesk-moment", to: post },
  { has: "moment-post", to: goToMomentPostScreen, signIn: true },
  // Sign-in services use this link to return to the app.
  { has: "thirdPartyLoginResult", to: doNothing },
  { has: "open-external-web", to: outsidePage },
  // Not `push`, because only two tabs have this screen.
  { has: "vesk-consignment", to: goToPageInRoot("ScreenVeskCommission") },
  { has: "faq", to: faq },
  { has: "naver-cafe", to: openCafe },
  { has: "instagram", to: openInstagram },
  { has: "kakao-chanel-talk", to: openKakaoChannel },
];
