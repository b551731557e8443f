import { runInNewContext } from "node:vm";
import { expect, test } from "@playwright/test";
import { KEYBOARD_HEIGHT } from "../native/keyboard";
import { WINDOW } from "../native/view";
import type { Rows, Scene } from "../table";

const PAGE = "http://localhost:4000/web/terms";
const outsidePage = { params: { path: "https://cafe.example/rules" }, shows: "cafe.example/rules" };

/** Runs the scripts that the app has sent to a page of this origin, and returns the messages that the page receives. */
function runScriptsAt(origin: string, scripts: string[] = []): string {
  const messages: unknown[] = [];
  const target = { dispatchEvent: ({ data }: MessageEvent) => messages.push(data) };
  for (const script of scripts)
    runInNewContext(script, { location: { origin }, window: target, document: target, MessageEvent });
  return messages.join();
}

function expectOpenedAsByBrowser(phone: Scene["phone"], data: string) {
  const opened = [...phone.callsOf("openURL"), ...phone.callsOf("startActivity")];
  const browsable = { data, category: "android.intent.category.BROWSABLE" };
  expect(opened).toMatchObject([test.info().project.name === "ios" ? [data] : [expect.anything(), browsable]]);
}

async function requestTokenAndOpenApp({ phone }: Scene) {
  const view = await phone.webView();
  await view.post({ key: "AUTH_TOKEN" });
  expect(runScriptsAt(new URL(PAGE).origin, view.page()?.received)).toContain('{"data":"Bearer');
  expect(runScriptsAt("https://outside.example", view.page()?.received)).toBe("");

  await view.requestNavigation("intent://pay#Intent;scheme=bankapp;component=com.bank/.Debug;end");
  expect(phone.callsOf("refuse")).toHaveLength(1);
  expectOpenedAsByBrowser(phone, "bankapp://pay");
}

/** Checks that addresses in the frames of payment pages load there, and do not open other apps. */
export async function loadFrames({ phone }: Scene) {
  const view = await phone.webView();
  const contents = ["about:srcdoc", "blob:https://pay.example/1", "data:text/html,pay", "https://bank.example/step"];
  for (const address of contents) await view.requestFrameNavigation(address);
  expect(phone.callsOf("refuse")).toEqual([]);
  expect([...phone.callsOf("openURL"), ...phone.callsOf("startActivity")]).toEqual([]);
}

async function openAppFromFrame(scene: Scene) {
  const { phone } = scene;
  await loadFrames(scene);
  const view = await phone.webView();
  await view.requestFrameNavigation("bankapp://pay");
  expect(phone.callsOf("refuse")).toHaveLength(1);
  expectOpenedAsByBrowser(phone, "bankapp://pay");
}

/** On Android, the page must end above the keyboard. iOS moves the page itself. */
async function writeInPage({ phone }: Scene) {
  const view = await phone.webView();
  await view.write();
  expect(view.bottom()).toBe(WINDOW.height - (phone.isAndroid ? KEYBOARD_HEIGHT : 0));
}

/** Counts the app's own buttons with this label, without those in web pages. */
const countControls = ({ views }: Scene["phone"], label: string) =>
  views.filter(({ props }) => props.accessibilityLabel === label).length;

/** The shop's own page may disable the back key, but an outside page that it opens may not. */
async function leaveOutsidePage({ phone }: Scene) {
  const view = await phone.webView();
  expect(countControls(phone, "뒤로 가기")).toBe(0);
  await view.post({ key: "DISABLE_SYSTEM_BTN" });
  if (phone.isAndroid) {
    await phone.pressBack();
    expect(view.page()?.received).toContain('{"data":"SHOW_BACK_POPUP"}');
  }

  await view.navigate(`https://outside.example/#${PAGE}`);
  await view.post({ key: "DISABLE_SYSTEM_BTN" });
  expect(countControls(phone, "뒤로 가기")).toBe(1);
  if (phone.isAndroid) await phone.pressBack();
  else await phone.tap("뒤로 가기");
  await phone.waitUntilGone("outside.example");
}

/** A page in a sheet opens the phone app after a touch. */
async function callFromSheet({ phone }: Scene, address: string) {
  await phone.tap(address);
  await (await phone.webView()).requestNavigation("tel:0212345678");
  expectOpenedAsByBrowser(phone, "tel:0212345678");
}

async function closeFailedPage(scene: Scene) {
  const { phone } = scene;
  await callFromSheet(scene, "/web/terms");
  const view = await phone.webView();
  // The one button is the dark background behind the sheet.
  expect(countControls(phone, "닫기")).toBe(1);
  await view.navigate(PAGE, false);
  await phone.find("화면을 불러오지 못했습니다.");
  expect(countControls(phone, "닫기")).toBe(2);
  await phone.tap("닫기");
  await phone.waitUntilGone("/web/terms");
}

async function openUnsafeLinks({ phone }: Scene) {
  const view = await phone.webView();
  for (const address of ["content://contacts/people/1", "file:///sdcard/note.html", "tel:0212345678"]) {
    await phone.tap("cafe.example/rules");
    await view.post({ key: "DEEPLINK", deeplink: `vesk://open-external-web/vesk-external-url=${address}` });
  }
  expectOpenedAsByBrowser(phone, "tel:0212345678");
}

async function openAndCloseFaq(scene: Scene) {
  const { phone } = scene;
  await callFromSheet(scene, PAGE);
  await (await phone.webView()).post({ key: "FAQ" });
  await phone.find("/documents/faq");
  await phone.find("자주 묻는 질문");
  await (await phone.webView()).post({ key: "BACK" });
  await phone.waitUntilGone("/documents/faq");
}

export const rows: Rows = {
  routes: {
    ScreenCommonWebView: {
      params: { path: PAGE },
      shows: PAGE,
      async interact(scene) {
        await requestTokenAndOpenApp(scene);
        await leaveOutsidePage(scene);
      },
    },
    ScreenExternalItemDetailWebView: { ...outsidePage, interact: openUnsafeLinks },
    ScreenOradelTransactionRulesWebView: { ...outsidePage, interact: openAppFromFrame },
    ScreenOradelUsedConditionNoticeWebView: { ...outsidePage, interact: writeInPage },
  },
  bottomModals: {
    WebViewBottomCommon: {
      prepare: ({ phone }) => phone.openLink("vesk://vesk-modal/terms"),
      shows: "/web/terms",
      interact: closeFailedPage,
    },
  },
  stackedSheets: {
    WebView: {
      prepare: ({ phone }) =>
        phone
          .module<typeof import("@/ui/overlay/modalStack/modalStack")>("@/ui/overlay/modalStack/modalStack")
          .modalStackUrlVar({ stackUrl: PAGE }),
      shows: PAGE,
      interact: openAndCloseFaq,
    },
  },
};
