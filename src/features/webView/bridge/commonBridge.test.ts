// @vitest-environment jsdom
import { beforeEach, describe, expect, onTestFinished, test, vi } from "vitest";
import { changeItemFollow } from "@/features/items/follow/changeItemFollow";
import { receiveMessage } from "@/features/webView/bridge/commonBridge";
import type { BridgeHost } from "@/features/webView/bridge/host";
import { getInitialPageData } from "@/features/webView/page/getInitialPageData";
import { createPageChannel } from "@/features/webView/page/pageChannel";
import { DIDIRERUD_CONTENTS, DIDIRERUD_REGISTRATION, INVITE_URL, THE_FAQ, WEB_URL } from "@/navigation/links/webPages";
import { declareWork, SHOW_ROUTE } from "@/navigation/unfinished/openWork";
import { copyText } from "@/platform/clipboard";
import { shareText } from "@/platform/share";
import { isSameOrigin } from "@/platform/webView/origin";
import { hasSessionEndedVar } from "@/session/signOut";
import { handleloginPathReset, loginPathVar, userVar } from "@/state/user/session";
import { modalStack } from "@/ui/overlay/modalStack/modalStack";

vi.mock("@/config/appConfig", async (original) => {
  const config = await original<typeof import("@/config/appConfig")>();
  return {
    ...config,
    appConfig: { ...config.appConfig, WEB_URL: "https://shop.example" },
    buildSettings: { ...config.buildSettings, partnerSite: "https://partner.example/" },
  };
});
vi.mock("@/features/items/follow/changeItemFollow", () => ({ changeItemFollow: vi.fn(async () => true) }));
vi.mock("@/platform/clipboard", () => ({ copyText: vi.fn() }));
vi.mock("@/platform/share", () => ({ shareText: vi.fn(async () => true) }));

const jisu = { id: "7", nickname: "지수", inviteCode: "AB12", accessToken: "Bearer a" };

/** Simulates a screen with a loaded page. Records what the page receives and how the app navigates. */
function openPage(urlPath: string, shownAddress = urlPath) {
  const received: unknown[] = [];
  const moves: unknown[] = [];
  const routes = [{ name: "ScreenCommonWebView" }];
  const post = (text: string) => received.push(JSON.parse(text));
  const page = createPageChannel({
    current: { post, postTo: (address, text) => isSameOrigin(address, shownAddress) && post(text) },
  });
  const host: BridgeHost = {
    urlPath,
    page,
    backKey: { setHasSheet: vi.fn(), setIsLocked: vi.fn(), release: vi.fn() },
    permit: { give: vi.fn(), take: () => true },
    routeDeepLink: (link) => moves.push(link),
    logEvent: vi.fn(),
    navigation: {
      dispatch: (action) => moves.push(action),
      canGoBack: () => true,
      goBack: () => moves.push("back"),
      isFocused: () => !moves.includes("back"),
      getState: () => ({ routes }),
      getParent: () => undefined,
    },
  };
  page.endLoad(shownAddress);
  const sendMessage = (message: object | string, pageAddress = urlPath) =>
    receiveMessage({ text: typeof message === "string" ? message : JSON.stringify(message), pageAddress }, host);
  return { page, host, routes, received, moves, sendMessage };
}

const move = (type: string, name: string, params?: object) => ({ type, payload: { name, params } });

beforeEach(() => {
  vi.useRealTimers();
  vi.clearAllMocks();
  userVar(jisu);
  handleloginPathReset();
  modalStack({ stack: [], action: null });
});

describe("the user's data and the back key", () => {
  test.each([
    ["https://shop.example/invite", { token: true, account: true }],
    ["https://partner.example/sale", { token: false, account: true }],
    ["https://shop.example.evil.example/", { token: false, account: false }],
    ["https://shop.example@evil.example/", { token: false, account: false }],
    ["https://evil.example/?https://shop.example", { token: false, account: false }],
    ["https://shop.example:8443/", { token: false, account: false }],
    ["http://shop.example/", { token: false, account: false }],
    ["null/", { token: false, account: false }],
  ])("requested by %s: %o", async (sender, allowed) => {
    const { sendMessage, received, host } = openPage(INVITE_URL, sender);
    const personalKeys = ["AUTH_TOKEN", "LIKE", "INVITE_COPY", "INVITE_SHARE", "GET_FAQ_SEARCH_KEYWORDS"];
    for (const key of [...personalKeys, "DISABLE_SYSTEM_BTN", "BOTTOM_SHEET_OPEN"]) {
      await sendMessage({ key, itemId: "IT1" }, sender);
    }
    expect(received).toEqual([
      ...(allowed.token ? [{ data: "Bearer a" }] : []),
      ...(allowed.account ? [{ FAQ_SEARCH_KEYWORDS: [] }] : []),
    ]);
    const { setIsLocked, setHasSheet } = host.backKey;
    for (const effect of [changeItemFollow, copyText, shareText, setIsLocked, setHasSheet]) {
      expect(effect).toHaveBeenCalledTimes(allowed.account ? 1 : 0);
    }
  });

  test("stay secret if a page of the store is a frame inside an outside page", async () => {
    const { sendMessage, received, page } = openPage(INVITE_URL, "https://evil.example/");
    for (const key of ["AUTH_TOKEN", "GET_FAQ_SEARCH_KEYWORDS"]) await sendMessage({ key }, INVITE_URL);
    expect(received).toEqual([]);
    expect(page.getAddress()).toBe("https://evil.example/");
  });

  test.each([
    ["https://shop.example/faq", [{ data: "Bearer a" }]],
    ["https://evil.example/", []],
  ])("wait while a page loads; %s then receives %o", async (destination, answers) => {
    const { page, sendMessage, received } = openPage(THE_FAQ);
    page.startLoad();
    await sendMessage({ key: "AUTH_TOKEN" });
    page.sendSecret({ data: "sent while loading" });
    expect(received).toEqual([]);
    page.endLoad(destination);
    expect(received).toEqual(answers);
  });

  test.each([
    ["/contents/invite", jisu, '{"data":"Bearer a"}'],
    ["/contents/1", null, "{}"],
    ["/invite", jisu, JSON.stringify({ data: jisu })],
    ["/invite", null, '{"data":null}'],
    ["/faq", jisu, '{"data":{"token":"Bearer a","keyboardHeight":300,'],
    ["/faq", null, '{"data":{"keyboardHeight":300,'],
  ])("are sent to %s according to its type (%#)", (path, user, start) => {
    expect(JSON.stringify(getInitialPageData(WEB_URL + path, user, 300)).slice(0, start.length)).toBe(start);
  });
});

test.each([
  "BACK",
  "null",
  "[]",
  "{}",
  '{"key":"back"}',
  '{"key":"constructor"}',
  '{"key":"MOVE","path":1}',
  '{"key":"MOVESCREEN","stack":"Nowhere"}',
  '{"key":"MOVESCREEN","stack":"StackHome","screen":"ScreenErrorLoading"}',
  '{"key":"MOVESCREEN","stack":"ScreenPurchaseComplete"}',
])("%s changes nothing", async (text) => {
  const { sendMessage, moves, received } = openPage(THE_FAQ);
  await sendMessage(text);
  expect([...moves, ...received]).toEqual([]);
});

const registration = { path: DIDIRERUD_REGISTRATION };
const toMyPage = move("NAVIGATE", "StackMy", { screen: "ScreenMy", initial: false });
const toSteps = move("NAVIGATE", "StackSell", { screen: "ScreenCertification", initial: false });

test.each<[string, object, unknown[], unknown[]]>([
  [THE_FAQ, { key: "BACK" }, ["back"], []],
  [DIDIRERUD_REGISTRATION, { key: "BACK" }, [], ["back"]],
  [THE_FAQ, { key: "BACK_AND_REFETCH" }, ["back"], []],
  [
    DIDIRERUD_REGISTRATION,
    { key: "BACK_AND_REFETCH" },
    [{ type: "POP_TO_TOP" }, move("NAVIGATE", "ScreenDidiRerud")],
    [],
  ],
  [THE_FAQ, { key: "SCREEN" }, [move("PUSH", "ScreenCommonWebView", registration)], []],
  [THE_FAQ, { key: "DIDIRERUDREG" }, [move("NAVIGATE", "ScreenCommonWebView", registration)], []],
  [THE_FAQ, { key: "MOVESCREEN", stack: "StackMy", screen: "ScreenMy" }, [toMyPage], []],
  [THE_FAQ, { key: "MOVESCREEN", stack: "StackSell", screen: "ScreenCertification" }, [toSteps], []],
  [THE_FAQ, { key: "MOVESCREEN", stack: "StackMy", screen: "ScreenMy", needLogin: true }, ["back"], [toMyPage]],
])("on %s, %o navigates", async (address, message, atOnce, later) => {
  vi.useFakeTimers();
  const { sendMessage, moves } = openPage(address);
  await sendMessage(message);
  expect(moves.splice(0)).toMatchObject(atOnce);
  vi.advanceTimersByTime(500);
  expect(moves).toMatchObject(later);
});

test("a page that offers to write a post returns to the one that is being written", async () => {
  onTestFinished(declareWork("the open form", { shared: "post", finish: vi.fn() }));
  const { sendMessage, moves } = openPage(THE_FAQ);
  await sendMessage({ key: "MOVESCREEN", stack: "StackForMoment", screen: "ScreenMomentImageGallery" });
  expect(moves).toEqual([{ type: SHOW_ROUTE, payload: { key: "the open form" } }]);
});

test.each([{ key: "BACK" }, { key: "MOVESCREEN", stack: "StackMy", screen: "ScreenMy", needLogin: true }])(
  "%o, pressed twice during its delay, closes only the page",
  async (message) => {
    vi.useFakeTimers();
    const { sendMessage, moves } = openPage(DIDIRERUD_REGISTRATION);
    await Promise.all([sendMessage(message), sendMessage(message)]);
    vi.advanceTimersByTime(500);
    expect(moves.filter((made) => made === "back")).toHaveLength(1);
  },
);

test("a page of the store that is covered gets its answers and can free the back key, but opens nothing", async () => {
  const { sendMessage, received, moves, host } = openPage(THE_FAQ);
  host.navigation.isFocused = () => false;
  for (const key of ["AUTH_TOKEN", "BOTTOM_SHEET_CLOSE", "BACK", "SCREEN", "INVITE_COPY"]) await sendMessage({ key });
  expect(received).toEqual([{ data: "Bearer a" }]);
  expect(host.backKey.setHasSheet).toHaveBeenCalledWith(false);
  expect(moves).toEqual([]);
  expect(copyText).not.toHaveBeenCalled();
});

test.each<[string, object, unknown[]]>([
  [THE_FAQ, { key: "LOGIN" }, []],
  [THE_FAQ, { key: "LIKE", itemId: "IT1" }, []],
  [DIDIRERUD_CONTENTS, { key: "LOGIN" }, [move("NAVIGATE", "StackHome", registration)]],
  [INVITE_URL, { key: "INVITE_LOGIN" }, [move("NAVIGATE", "ScreenCommonWebView", { path: INVITE_URL })]],
  [THE_FAQ, { key: "MOVESCREEN", stack: "StackMy", screen: "ScreenMy", needLogin: true }, ["back", toMyPage]],
])("on %s, a visitor's %o waits for the sign-in", async (address, message, afterSignIn) => {
  vi.useFakeTimers();
  userVar(null);
  const { sendMessage, moves } = openPage(address);
  await sendMessage(message);
  expect(modalStack().stack).toMatchObject([{ category: "Login" }]);
  expect(moves).toEqual([]);
  await loginPathVar().path();
  vi.advanceTimersByTime(500);
  expect(moves).toMatchObject(afterSignIn);
  expect(changeItemFollow).not.toHaveBeenCalled();
});

test("the invitation page's sign-in button also works after the session has ended, but not for signed-in users", async () => {
  const { sendMessage } = openPage(INVITE_URL);
  await sendMessage({ key: "INVITE_LOGIN" });
  expect(modalStack().stack).toEqual([]);
  hasSessionEndedVar(true);
  onTestFinished(() => void hasSessionEndedVar(false));
  await sendMessage({ key: "INVITE_LOGIN" });
  expect(modalStack().stack).toMatchObject([{ category: "Login" }]);
});

test("a tap on an item is logged each time, and opens its page unless one has just opened", async () => {
  const { sendMessage, moves, routes, host } = openPage(THE_FAQ);
  const item = {
    key: "DETAIL",
    id: "IT1",
    seller: { id: "9" },
    product: { designers: [] },
    designers: [{ name: "DIOR" }],
  };
  await sendMessage(item);
  routes.push({ name: "ScreenProductDetail" });
  await sendMessage(item);
  expect(moves).toMatchObject([move("PUSH", "ScreenProductDetail", { id: "IT1", screen: "webview_page" })]);
  const event = { peer_id: "9", designer: "DIOR", item_follow_count: "", contents_id: "contents_missing" };
  expect(vi.mocked(host.logEvent).mock.calls).toMatchObject([[event], [event]]);
});

test("the FAQ stores ten searches, newest first, and the app responds only if they change", async () => {
  const { sendMessage, received } = openPage(THE_FAQ);
  const changeKeyword = (change: string, keyword?: string) =>
    sendMessage({ key: `${change}_FAQ_SEARCH_KEYWORDS`, keyword });
  onTestFinished(async () => {
    for (const keyword of "abcdefghijk") await changeKeyword("DELETE", keyword);
  });
  for (const keyword of "abcdefghijk") await changeKeyword("ADD", keyword);
  expect(received.splice(0).at(-1)).toEqual({ FAQ_SEARCH_KEYWORDS: [..."kjihgfedcb"] });

  await changeKeyword("ADD", "c");
  await changeKeyword("ADD");
  await changeKeyword("DELETE", "a");
  await changeKeyword("DELETE", "j");
  expect(received).toEqual([{ FAQ_SEARCH_KEYWORDS: [..."kihgfedcb"] }]);
});
