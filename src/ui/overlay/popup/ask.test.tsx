// @vitest-environment jsdom
import { NavigationContainer } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { act } from "react";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { eventually } from "@/platform/eventually.fixture";
import { renderScreen, tapText } from "@/platform/renderScreen.fixture";
import { PopUpConfirmWrapper } from "@/ui/overlay/confirmPopup/PopUpConfirmWrapper";
import { requestCloseTop } from "@/ui/overlay/layer/unsentText";
import { ask } from "@/ui/overlay/popup/ask";
import { closePopup, openPopup } from "@/ui/overlay/popup/centerPopup";
import { PopupWrapper } from "@/ui/overlay/popup/PopupWrapper";

// The confirm popup's body renders nothing here, so the tests depend only on its texts and
// buttons.
vi.mock("@/ui/overlay/confirmPopup/ConfirmBody", () => ({ ConfirmBody: () => null }));

/**
 * With initial metrics, the provider renders its children at once instead of waiting for a
 * measurement.
 */
const metrics = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets: { top: 0, right: 0, bottom: 0, left: 0 } };
const Stack = createNativeStackNavigator();

/**
 * Both popups are mounted, because `ask` can use either one.
 */
const Popups = () => (
  <>
    <PopUpConfirmWrapper />
    <PopupWrapper />
  </>
);

const App = () => (
  <SafeAreaProvider initialMetrics={metrics}>
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Page" component={Popups} />
      </Stack.Navigator>
    </NavigationContainer>
  </SafeAreaProvider>
);

let hide: () => void;
beforeEach(() => {
  ({ hide } = renderScreen(App));
});
afterEach(() => hide());

/** The text of the open popup, or an empty string while it is transparent. */
function visibleText() {
  // A missing dialog and one that is still fading both give an empty string, so `eventually` keeps
  // waiting in both cases.
  const layer = document.querySelector<HTMLElement>("[role=dialog] > div");
  return layer?.style.opacity === "1" ? (layer.textContent ?? "") : "";
}

const pressBackKey = () => act(async () => requestCloseTop());

// This test comes first, because the others load the popup's code.
test("the back key calls the popup's own action also while the popup is loading", async () => {
  // The mock still calls `closePopup`. Otherwise the popup would stay open in the module's state
  // and appear in the next test.
  const forceCloseAction = vi.fn(closePopup);
  // This `act` is synchronous, so the dynamic import cannot finish before the next line checks
  // that there is no dialog.
  act(() => openPopup({ open: true, forceCloseAction }));
  expect(document.querySelector("[role=dialog]")).toBeNull();
  await pressBackKey();
  expect(forceCloseAction).toHaveBeenCalledOnce();
});

/**
 * Only the right button answers true. The last ending replaces the first question instead of
 * pressing anything, which must also answer false.
 */
const endings: [name: string, end: (popup: "center" | "confirm") => Promise<unknown>, answer: boolean][] = [
  ["the right button", () => tapText("네"), true],
  ["the left button", () => tapText("아니오"), false],
  ["the back key", pressBackKey, false],
  ["another question", (popup) => act(async () => void ask({ title: "다른 질문" }, popup)), false],
];

// Runs each of the 4 endings with both popups, which gives 8 tests.
test.each(
  endings.flatMap(([name, end, answer]) => [
    [name, "center", end, answer] as const,
    [name, "confirm", end, answer] as const,
  ]),
)(
  "after %s in the %s popup, the answer is known and the next question is visible",
  async (_name, popup, end, answer) => {
    const answers: boolean[] = [];
    act(() => {
      // The next question is asked as soon as the first answer arrives. This shows that the
      // closing of the first popup does not take the next one with it.
      void ask({ title: "첫 질문", yes: "네", no: "아니오" }, popup).then((isConfirmed) => {
        answers.push(isConfirmed);
        return ask({ title: "다음 질문" }, popup);
      });
    });
    await eventually(() => expect(visibleText()).toContain("첫 질문"));
    await end(popup);
    await eventually(() => expect(visibleText()).toContain("다음 질문"));
    // The next question is asked after the push, so once it is visible the answer must be in the
    // array.
    expect(answers).toEqual([answer]);
    // Closes the second question, since the popup's state outlives the rendered screen.
    await pressBackKey();
  },
);
