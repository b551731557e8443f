import { runInNewContext } from "node:vm";
import { expect, test } from "@playwright/test";
import { KEYBOARD_HEIGHT } from "../native/keyboard";
import { WINDOW } from "../native/view";
import type { Rows, Scene } from "../table";

const PAGE = "http://localhost:4000/web/terms";
const outsidePage = { given: { path: "https://cafe.example/rules" }, shows: "cafe.example/rules" };

/** What a page of this origin would hear of the scripts that the app has sent. */
function heardAt(origin: string, scripts: string[] = []): string {
  const heard: unknown[] = [];
  const target = { dispatchEvent: ({ data }: MessageEvent) => heard.push(data) };
  for (const script of scripts)
    runInNewContext(script, { location: { origin }, window: target, document: target, MessageEvent });
  return heard.join();
}

function expectOpenedAsByBrowser(phone: Scene["phone"], data: string) {
  const opened = [...phone.callsOf("openURL"), ...phone.callsOf("startActivity")];
  const browsable = { data, category: "android.intent.category.BROWSABLE" };
  expect(opened).toMatchObject([test.info().project.name === "ios" ? [data] : [expect.anything(), browsable]]);
}

async function askForSessionAndAnApp({ phone }: Scene) {
  const view = await phone.webView();
  await view.post({ key: "AUTH_TOKEN" });
  expect(heardAt(new URL(PAGE).origin, view.page()?.received)).toContain('{"data":"Bearer');
  expect(heardAt("https://outside.example", view.page()?.received)).toBe("");

  await view.leaveFor("intent://pay#Intent;scheme=bankapp;component=com.bank/.Debug;end");
  expect(phone.callsOf("refuse")).toHaveLength(1);
  expectOpenedAsByBrowser(phone, "bankapp://pay");
}

/** What payment pages put into their frames belongs to no other app. */
export async function fillFrames({ phone }: Scene) {
  const view = await phone.webView();
  const contents = ["about:srcdoc", "blob:https://pay.example/1", "data:text/html,pay", "https://bank.example/step"];
  for (const address of contents) await view.leaveFrameFor(address);
  expect(phone.callsOf("refuse")).toEqual([]);
  expect([...phone.callsOf("openURL"), ...phone.callsOf("startActivity")]).toEqual([]);
}

async function leaveFrameForApp(scene: Scene) {
  const { phone } = scene;
  await fillFrames(scene);
  const view = await phone.webView();
  await view.leaveFrameFor("bankapp://pay");
  expect(phone.callsOf("refuse")).toHaveLength(1);
  expectOpenedAsByBrowser(phone, "bankapp://pay");
}

/** The foot of the page comes to lie on the keyboard. iOS moves the page by itself. */
async function writeInPage({ phone }: Scene) {
  const view = await phone.webView();
  await view.write();
  expect(view.bottom()).toBe(WINDOW.height - (phone.isAndroid ? KEYBOARD_HEIGHT : 0));
}

/** Of the app: the page may have controls of the same name. */
const controls = ({ views }: Scene["phone"], label: string) =>
  views.filter(({ props }) => props.accessibilityLabel === label).length;

/** The store's page keeps the person; the outside page to which it leads has no right to. */
async function leaveOutsidePage({ phone }: Scene) {
  const view = await phone.webView();
  expect(controls(phone, "뒤로 가기")).toBe(0);
  await view.post({ key: "DISABLE_SYSTEM_BTN" });
  if (phone.isAndroid) {
    await phone.pressBack();
    expect(view.page()?.received).toContain('{"data":"SHOW_BACK_POPUP"}');
  }

  await view.goOn(`https://outside.example/#${PAGE}`);
  await view.post({ key: "DISABLE_SYSTEM_BTN" });
  expect(controls(phone, "뒤로 가기")).toBe(1);
  if (phone.isAndroid) await phone.pressBack();
  else await phone.tap("뒤로 가기");
  await phone.gone("outside.example");
}

async function closeFailedPage({ phone }: Scene) {
  const view = await phone.webView();
  // One is the dark area around the sheet, which a full sheet covers.
  expect(controls(phone, "닫기")).toBe(1);
  await view.goOn(PAGE, false);
  await phone.find("화면을 불러오지 못했습니다.");
  expect(controls(phone, "닫기")).toBe(2);
  await phone.tap("닫기");
  await phone.gone("/web/terms");
}

async function reachForThePhoneByLink({ phone }: Scene) {
  const view = await phone.webView();
  for (const address of ["content://contacts/people/1", "file:///sdcard/note.html", "tel:0212345678"]) {
    await view.post({ key: "DEEPLINK", deeplink: `vesk://open-external-web/vesk-external-url=${address}` });
  }
  expectOpenedAsByBrowser(phone, "tel:0212345678");
}

async function turnToQuestionsAndLeave({ phone }: Scene) {
  await (await phone.webView()).post({ key: "FAQ" });
  await phone.find("/documents/faq");
  await phone.find("자주 묻는 질문");
  await (await phone.webView()).post({ key: "BACK" });
  await phone.gone("/documents/faq");
}

export const rows: Rows = {
  routes: {
    ScreenCommonWebView: {
      given: { path: PAGE },
      shows: PAGE,
      async use(scene) {
        await askForSessionAndAnApp(scene);
        await leaveOutsidePage(scene);
      },
    },
    ScreenExternalItemDetailWebView: { ...outsidePage, use: reachForThePhoneByLink },
    ScreenOradelTransactionRulesWebView: { ...outsidePage, use: leaveFrameForApp },
    ScreenOradelUsedConditionNoticeWebView: { ...outsidePage, use: writeInPage },
  },
  bottomModals: {
    WebViewBottomCommon: {
      prepare: ({ phone }) => phone.openLink("vesk://vesk-modal/terms"),
      shows: "/web/terms",
      use: closeFailedPage,
    },
  },
  stackedSheets: {
    WebView: {
      prepare: ({ phone }) =>
        phone
          .module<typeof import("@/ui/popup/modalStack")>("@/ui/popup/modalStack")
          .modalStackUrlVar({ stackUrl: PAGE }),
      shows: PAGE,
      use: turnToQuestionsAndLeave,
    },
  },
};
