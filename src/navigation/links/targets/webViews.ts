import { sendErrorExceptApollo } from "@/api/graphql/errorReports";
import { openCustomerChat } from "@/navigation/links/customerChat";
import { startAtHome } from "@/navigation/links/linkFollower";
import { getUrlPath } from "@/navigation/links/linkText";
import { handleOpenBottomWebview } from "@/navigation/links/linkVariables";
import { getSegment, type LinkText, openAfterTransition, type Target } from "@/navigation/links/target";
import {
  CARD_EVENT,
  CONTENTS_URL,
  DIDIRERUD_REGISTRATION,
  documentPage,
  INVITE_URL,
  PARTNER_ADMIN,
  THE_FAQ,
  WEB_URL,
} from "@/navigation/links/webPages";
import { canOpen, openAddress, openFromPage } from "@/platform/links";
import { shareText } from "@/platform/share";
import { isWebAddress } from "@/platform/webView/origin";
import { goToHome } from "@/routes/linkNavigator";
import { textAfter } from "@/ui/format/link";
import { handleOpenBottomModal } from "@/ui/overlay/bottomModal/bottomModal";

const openSheet = (address: string, title = "") => openAfterTransition(() => handleOpenBottomWebview(address, title));

/** Opens a page of the store, which receives the signed-in user's data. */
export function goToWebViewWithUserInfo(path: string): Target {
  return (_link, { navigate }) => navigate("ScreenCommonWebView", { path });
}

/** Opens a page in a sheet over the current screen. */
export function webSheet(address: string, title?: string): Target {
  return () => openSheet(address, title);
}

/** Opens Home before the target, unless the link has "currentScreen=true". */
export function overHome(target: Target): Target {
  return (link, app) => target(link, textAfter(link.path, "currentScreen=") === "true" ? app : startAtHome(app));
}

export const customerChat: Target = (_link, { watchScreen }) => openCustomerChat(watchScreen());

export const inquiry: Target = (link, app) => customerChat(link, startAtHome(app));

export const promotion: Target = (link, app) => {
  goToHome(app);
  if (getSegment(link, 2) === "card_event") openAfterTransition(() => handleOpenBottomWebview(CARD_EVENT, ""), 500);
};

export const contents: Target = (link, app) => {
  const page = getSegment(link, 2);
  if (page) app.navigate("ScreenCommonWebView", { path: `${CONTENTS_URL}/${page}` });
  else goToHome(app);
};

export const partnerPage: Target = (link, app) => {
  const page = getSegment(link, 2);
  const headerTitle = textAfter(link.path, "title=");
  if (page) app.push("ScreenCommonWebView", { path: `${PARTNER_ADMIN}/${page}`, headerTitle });
  else goToHome(app);
};

export const faq: Target = ({ path }, { push }) =>
  push("ScreenCommonWebView", { path: path.includes("#") ? `${THE_FAQ}#${textAfter(path, "#")}` : THE_FAQ });

/** Opens a page of the document site. The link is "notion/PAGE/TITLE". */
export const document: Target = (link) => {
  const page = getSegment(link, 2);
  if (page) openSheet(documentPage(page), getSegment(link, 3));
};

/** Returns the address after "url=", or else the store page whose path follows `word`. */
function getPageAddress(word: string, { path }: LinkText): string | undefined {
  const rest = textAfter(path, word);
  if (rest.includes("url=")) return getUrlPath(path);
  return rest ? WEB_URL + rest : undefined;
}

export const veskPage: Target = (link, app) => {
  const path = getPageAddress("vesk-page", link);
  if (path === undefined) goToHome(app);
  else app.navigate("ScreenCommonWebView", { path });
};

export const veskModal: Target = (link, app) => {
  const address = getPageAddress("vesk-modal", link);
  if (address === undefined) goToHome(app);
  else openSheet(address);
};

export const addressInSheet: Target = ({ path }, app) => {
  const address = getUrlPath(path);
  if (address) openSheet(address);
  else goToHome(app);
};

export const addressInPage: Target = ({ path }, app) => {
  const address = getUrlPath(path);
  if (address) app.navigate("ScreenCommonWebView", { path: address });
  else goToHome(app);
};

/** Opens a page with a title. In the link, the title can be before or after the address. */
export function titledPage(open: "navigate" | "push"): Target {
  return ({ path }, app) => {
    const address = getUrlPath(path);
    if (!address) return goToHome(app);
    const [page = address] = address.split("&screenTitle");
    const [title = ""] = textAfter(path, "screenTitle=").split("&url");
    const headerTitle = decodeURIComponent(title).replaceAll("+", " ");
    app[open]("ScreenCommonWebView", { path: page, headerTitle });
  };
}

export const goToDidiRerudReg: Target = goToWebViewWithUserInfo(DIDIRERUD_REGISTRATION);

/** Opens the registration in Home's stack, for users who have just signed in. */
export const registrationInHome: Target = (_link, { navigate }) =>
  navigate("StackHome", { screen: "ScreenCommonWebView", initial: true, path: DIDIRERUD_REGISTRATION });

/** Opens the invitation page, and above it the sheet with the link's code. */
export const inviteWithCode: Target = ({ path }, { navigate }) => {
  navigate("ScreenCommonWebView", { path: INVITE_URL });
  openAfterTransition(() => handleOpenBottomModal("InviteCode", textAfter(path, "="), "ScreenCommonWebView"), 500);
};

export const share: Target = async ({ path }) => {
  const message = getUrlPath(path);
  if (message !== undefined) await shareText({ title: "", message }).catch(sendErrorExceptApollo);
};

/** Uses `openFromPage` for links to apps, because any web page can send this link. */
export const outsidePage: Target = async ({ path }) => {
  const address = textAfter(path, "vesk-external-url=");
  if (!address || !(await canOpen(address))) return;
  await (isWebAddress(address) ? openAddress(address) : openFromPage(address));
};
