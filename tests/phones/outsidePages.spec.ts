/*
 * Starts the app for a visitor, opens a page from another host in its web view, and checks what
 * that page can bring about by posting messages or requesting navigations. The message table is
 * both the input and the expected result of the first test, which sends each message from a page
 * in front, below a sheet and below a screen. The other tests check how often a page may open
 * something and when a touch permits it again. Effects are found by comparing the phone before and
 * after a message, so a page must be open before anything is measured.
 */
import { expect, test } from "./fixtures";
import type { Phone } from "./Phone";

const PAGE = "https://outside.example/landing/review";
const OTHER_PAGE = "https://outside.example/card-password";
const REGISTRATION = "http://localhost:4000/web/landing/didirerud/registration";
const ITEM = "IT0000000001";

/**
 * Every message that web pages can send, and what it does if an outside page sends it while a visitor looks at it.
 * Without a second member it does nothing. An action for the user's data would open the sign-in.
 */
const messages: [message: { key: string; [name: string]: unknown }, effect?: string][] = [
  [{ key: "DEEPLINK", deeplink: `vesk://items/${ITEM}` }, "opens ScreenProductDetail"],
  [{ key: "DETAIL", id: ITEM }, "opens ScreenProductDetail"],
  [{ key: "POPUPLIST", id: "CS0000000001" }, "opens ScreenPopupstoreList"],
  [{ key: "MOVE", path: OTHER_PAGE }, `opens ${OTHER_PAGE}`],
  [{ key: "SCREEN" }, `opens ${REGISTRATION}`],
  [{ key: "DIDIRERUDREG" }, `opens ${REGISTRATION}`],
  [{ key: "BACK" }, "opens ScreenHome"],
  [{ key: "BACK_AND_REFETCH" }, "opens ScreenHome"],
  [{ key: "LOGIN" }, "opens Login"],
  [{ key: "SHARE", message: "text" }, "shares"],
  [{ key: "HAPTIC" }, "vibrates"],
  [{ key: "MOVESCREEN", stack: "StackSearch", screen: "SearchScreen" }],
  [{ key: "MOVESCREEN", stack: "StackHome", screen: "ScreenErrorLoading" }],
  [{ key: "LIKE", itemId: ITEM }],
  [{ key: "INVITE_SHARE" }],
  [{ key: "INVITE_CODE" }],
  [{ key: "INVITE_LOGIN" }],
  [{ key: "INVITE_COPY" }],
  [{ key: "INVITE_TOOLTIP" }],
  [{ key: "AUTH_TOKEN" }],
  [{ key: "REQUEST_GA_SESSION_ID" }],
  [{ key: "GET_FAQ_SEARCH_KEYWORDS" }],
  [{ key: "ADD_FAQ_SEARCH_KEYWORDS", keyword: "word" }],
  [{ key: "DELETE_FAQ_SEARCH_KEYWORDS", keyword: "word" }],
  [{ key: "BOTTOM_SHEET_OPEN" }],
  [{ key: "BOTTOM_SHEET_CLOSE" }],
  [{ key: "DISABLE_SYSTEM_BTN" }],
  [{ key: "ENABLE_SYSTEM_BTN" }],
];

type Layers = typeof import("@/ui/overlay/layer/layers");
type ModalStack = typeof import("@/ui/overlay/modalStack/modalStack");

/** Returns the name of the open sheet, the address of the open web page, or the name of the open screen. */
function whatIsOpen(phone: Phone): string {
  // The sheet is asked first, since the route alone would not show it. An empty stack leaves it
  // undefined, and the route decides.
  const [sheet] = phone.module<ModalStack>("@/ui/overlay/modalStack/modalStack").modalStack().stack;
  const { name, params } = phone.navigation.getCurrentRoute() ?? {};
  // Object(params) makes an empty object of missing params, so a route without them is reported by
  // its name.
  return sheet?.category ?? Object(params).path ?? name ?? "nothing";
}

type WebView = Awaited<ReturnType<Phone["webView"]>>;

/** Sends the message, and returns everything that it has changed. */
async function effectOf(message: object, view: WebView, phone: Phone) {
  const before = whatIsOpen(phone);
  const callsBefore = phone.device.calls.length;
  // Taken before posting, because a message such as BACK can leave the page. What it received is
  // compared with 0, not with an earlier count, so an answer to a previous message in the same
  // page would count too.
  const page = view.page();
  await view.post(message);
  // The list of calls grows during the whole test, so only those made since the message was posted
  // are looked at.
  const methods = phone.device.calls.slice(callsBefore).map(({ method }) => method);
  const effects = [
    whatIsOpen(phone) !== before && `opens ${whatIsOpen(phone)}`,
    methods.some((name) => /share/i.test(name)) && "shares",
    methods.some((name) => /haptic|impact/i.test(name)) && "vibrates",
    page?.received.length !== 0 && "answers",
  ];
  // Without effects, the joined text is empty and becomes undefined, which equals a missing second
  // member in the table. Two effects would give a text like "shares, vibrates".
  return effects.filter(Boolean).join(", ") || undefined;
}

async function openPage(phone: Phone) {
  // An earlier round may have left a sheet open, and whatIsOpen would then report that sheet
  // instead of the page. Going home next gives each round the same start.
  phone.module<Layers>("@/ui/overlay/layer/layers").closeLayers("link");
  await phone.openLink("vesk://home");
  await phone.openLink(`vesk://vesk-webview-push?url=${PAGE}`);
  return phone.webView();
}

test("an outside page opens only what links open, and nothing while a sheet or a screen covers it", async ({
  launch,
}) => {
  const phone = launch("visitor");
  await phone.waitUntilStarted();

  const effects: unknown[] = [];
  for (const [message] of messages) {
    const inFront = await effectOf(message, await openPage(phone), phone);
    // The first message may have left its page, so the covered cases need a new one. The same view
    // then sends from below the sheet and from below the screen.
    const view = await openPage(phone);
    await phone.openLink("vesk://vesk-modal/terms");
    const belowSheet = await effectOf(message, view, phone);
    await phone.openLink("vesk://designers/DGHERMES0001");
    const belowScreen = await effectOf(message, view, phone);
    effects.push([message, { inFront, belowSheet, belowScreen }]);
  }
  // toEqual ignores members that are undefined, so naming only inFront also demands that both
  // covered cases had no effect. HAPTIC, for example, must vibrate in front and do nothing below.
  expect(effects).toEqual(messages.map(([message, inFront]) => [message, { inFront }]));
});

test("an outside page that keeps opening pages can be left, and opens one again after a touch", async ({ launch }) => {
  const phone = launch("visitor");
  await phone.waitUntilStarted();
  const view = await openPage(phone);
  const move = { key: "MOVE", path: OTHER_PAGE };
  const toOtherApp = "vesk://open?deepLink=vesk://faq";

  expect(await effectOf(move, view, phone)).toBe(`opens ${OTHER_PAGE}`);
  // The sender is now the page that the first MOVE opened, so a chain of pages cannot go on
  // without a touch either.
  expect(await effectOf({ ...move, path: PAGE }, await phone.webView(), phone)).toBeUndefined();
  await view.requestNavigation(toOtherApp);
  phone.navigation.goBack();
  // Going back to the first page does not count as a touch.
  expect(await effectOf(move, view, phone)).toBeUndefined();
  await view.requestNavigation(toOtherApp);
  expect([...phone.callsOf("openURL"), ...phone.callsOf("startActivity")]).toEqual([]);

  await phone.tap(PAGE);
  expect(await effectOf(move, view, phone)).toBe(`opens ${OTHER_PAGE}`);
  phone.navigation.goBack();
  // No touch has followed the last MOVE, yet the page can still be left.
  expect(await effectOf({ key: "BACK" }, view, phone)).toBe("opens ScreenHome");
});

test("an outside page opens another app once after a touch, and none while a sheet covers it", async ({ launch }) => {
  const phone = launch("visitor");
  await phone.waitUntilStarted();
  const view = await openPage(phone);
  // The count covers the whole test and both calls that can open an app, so a refused request
  // returns the same number as before.
  const countOpenedApps = async () => {
    await view.requestNavigation("vesk://open?deepLink=vesk://vesk-modal/terms");
    return [...phone.callsOf("openURL"), ...phone.callsOf("startActivity")].length;
  };

  // The first request needs no touch, and the second one adds nothing.
  expect([await countOpenedApps(), await countOpenedApps()]).toEqual([1, 1]);
  await phone.tap(PAGE);
  await phone.openLink("vesk://vesk-modal/terms");
  expect(await countOpenedApps()).toBe(1);
  phone.module<Layers>("@/ui/overlay/layer/layers").closeLayers("link");
  await phone.wait();
  // The touch from before the sheet is still valid: the request refused below the sheet has not
  // used it up.
  expect(await countOpenedApps()).toBe(2);
});

test("an outside page may try another link if the first one has opened nothing", async ({ launch }) => {
  const phone = launch("visitor");
  await phone.waitUntilStarted();
  const view = await openPage(phone);
  phone.device.missingApps.add("bankapp").add("https");
  // The links must be tried in this order: the first finds no app, the second opens one, and that
  // uses up the permission for the third.
  for (const link of ["bankapp://pay", "bankstore://app", "bankstore://again"]) await view.requestNavigation(link);
  const opened = JSON.stringify([...phone.callsOf("openURL"), ...phone.callsOf("startActivity")]);
  expect(opened.match(/bank\w+:[^"]+/g)).toEqual(["bankstore://app"]);
});

test("an outside page in a sheet opens a screen only after a touch, and not while the sheet closes", async ({
  launch,
}) => {
  const phone = launch("visitor");
  await phone.waitUntilStarted();
  const item = { key: "DEEPLINK", deeplink: `vesk://items/${ITEM}` };
  const openSheet = async () => {
    await phone.openLink(`vesk://vesk-modal?url=${PAGE}`);
    return phone.webView();
  };

  const closing = await openSheet();
  await phone.tap(PAGE);
  // Both messages are sent together, so the link arrives while BACK is still closing the sheet.
  // The touch before them rules out a missing touch as the reason for a refusal.
  await Promise.all([closing.post({ key: "BACK" }), closing.post(item)]);
  expect(whatIsOpen(phone)).toBe("ScreenHome");

  const view = await openSheet();
  await view.post(item);
  // The page's sheet is still open, as the next tap needs it, but whatIsOpen falls through to the
  // route here. The check is therefore about the screen beneath.
  expect(whatIsOpen(phone)).toBe("ScreenHome");
  await phone.tap(PAGE);
  await view.post(item);
  expect(whatIsOpen(phone)).toBe("ScreenProductDetail");
});
