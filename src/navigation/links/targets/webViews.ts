import { sendErrorExceptApollo } from "@/api/graphql/errorReports";
import { openCustomerChat } from "@/navigation/links/customerChat";
import { getUrlPath } from "@/navigation/links/linkText";
import { handleOpenBottomWebview } from "@/navigation/links/linkVariables";
import { type LinkText, segment, soon, type Target } from "@/navigation/links/target";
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
import { handleOpenBottomModal } from "@/ui/popup/bottomModal";

const openSheet = (address: string, title = "") => soon(() => handleOpenBottomWebview(address, title));

/** A page of the store, which is told who is signed in. */
export function goToWebViewWithUserInfo(path: string): Target {
  return (_link, { navigate }) => navigate("ScreenCommonWebView", { path });
}

/** The page lies over the current screen. */
export function webSheet(address: string, title?: string): Target {
  return () => openSheet(address, title);
}

/** A target that Home lies under, unless the link says that the current screen may stay. */
export function overHome(target: Target): Target {
  return (link, app) => {
    if (textAfter(link.path, "currentScreen=") !== "true") goToHome(app);
    return target(link, app);
  };
}

export const customerChat: Target = () => openCustomerChat();

export const inquiry: Target = (_link, app) => {
  goToHome(app);
  return openCustomerChat();
};

export const promotion: Target = (link, app) => {
  goToHome(app);
  if (segment(link, 2) === "card_event") soon(() => handleOpenBottomWebview(CARD_EVENT, ""), 500);
};

export const contents: Target = (link, app) => {
  const page = segment(link, 2);
  if (page) app.navigate("ScreenCommonWebView", { path: `${CONTENTS_URL}/${page}` });
  else goToHome(app);
};

export const partnerPage: Target = (link, app) => {
  const page = segment(link, 2);
  const headerTitle = textAfter(link.path, "title=");
  if (page) app.push("ScreenCommonWebView", { path: `${PARTNER_ADMIN}/${page}`, headerTitle });
  else goToHome(app);
};

export const faq: Target = ({ path }, { push }) =>
  push("ScreenCommonWebView", { path: path.includes("#") ? `${THE_FAQ}#${textAfter(path, "#")}` : THE_FAQ });

/** A page of the document site: "notion/PAGE/TITLE". */
export const document: Target = (link) => {
  const page = segment(link, 2);
  if (page) openSheet(documentPage(page), segment(link, 3));
};

/** The address that stands behind "url=", or else the page of the store that stands behind the word. */
function pageBehind(word: string, { path }: LinkText): string | undefined {
  const rest = textAfter(path, word);
  if (rest.includes("url=")) return getUrlPath(path);
  return rest ? WEB_URL + rest : undefined;
}

export const veskPage: Target = (link, app) => {
  const path = pageBehind("vesk-page", link);
  if (path === undefined) goToHome(app);
  else app.navigate("ScreenCommonWebView", { path });
};

export const veskModal: Target = (link, app) => {
  const address = pageBehind("vesk-modal", link);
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

/** A page under a title, which may stand before or behind the address. */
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

/** After signing in, the registration belongs to Home, wherever the link was met. */
export const registrationInHome: Target = (_link, { navigate }) =>
  navigate("StackHome", { screen: "ScreenCommonWebView", initial: true, path: DIDIRERUD_REGISTRATION });

/** The page for inviting friends, under the sheet that takes the code of the link. */
export const inviteWithCode: Target = ({ path }, { navigate }) => {
  navigate("ScreenCommonWebView", { path: INVITE_URL });
  soon(() => handleOpenBottomModal("InviteCode", textAfter(path, "="), "ScreenCommonWebView"), 500);
};

export const share: Target = async ({ path }) => {
  const message = getUrlPath(path);
  if (message !== undefined) await shareText({ title: "", message }).catch(sendErrorExceptApollo);
};

/** Any page can send this link, so it reaches no further into the phone than a page's own links do. */
export const outsidePage: Target = async ({ path }) => {
  const address = textAfter(path, "vesk-external-url=");
  if (!address || !(await canOpen(address))) return;
  await (isWebAddress(address) ? openAddress(address) : openFromPage(address));
};
