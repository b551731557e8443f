// @vitest-environment jsdom
import { NavigationContainer, type NavigationProp, StackActions, useNavigation } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { act } from "react";
import { Text } from "react-native";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { renderScreen } from "@/platform/renderScreen.fixture";
import { appStateVar } from "@/state/user/session";
import { ask } from "@/ui/overlay/popup/ask";
import { closePopup } from "@/ui/overlay/popup/centerPopup";
import { PressArea } from "@/ui/press/PressArea";

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const pass = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));

test("a button shows that its handler is running, and ignores further presses for a second or until it ends", async () => {
  const work = vi.fn(() => new Promise((resolve) => setTimeout(resolve, 2000)));
  const { rootTag, hide } = renderScreen(() => <PressArea onPress={() => work()} />);
  const button = rootTag.querySelector<HTMLElement>("[role=button]");
  const press = () => act(async () => button?.click());
  const getAppearance = () => [button?.getAttribute("aria-busy"), button && getComputedStyle(button).opacity];

  await press();
  await pass(100);
  await press();
  expect(work).toHaveBeenCalledTimes(1);
  expect(getAppearance()).toEqual(["true", "0.5"]);

  await pass(1000);
  await press();
  expect(work).toHaveBeenCalledTimes(2);
  await pass(1500);
  expect(getAppearance()[0]).toBe("true");

  await pass(500);
  expect(getAppearance()).toEqual([null, "1"]);
  await press();
  expect(work).toHaveBeenCalledTimes(3);
  hide();
});

test("a button pulses only after the question of its handler is answered", async () => {
  const { rootTag, hide } = renderScreen(() => (
    <PressArea onPress={() => ask({ title: "계속할까요?" }).then(() => new Promise(() => {}))} />
  ));
  const button = rootTag.querySelector<HTMLElement>("[role=button]");
  const getOpacity = () => button && getComputedStyle(button).opacity;

  await act(async () => button?.click());
  await pass(500);
  expect(getOpacity()).toBe("1");

  await act(async () => closePopup());
  await pass(100);
  expect(Number(getOpacity())).toBeLessThan(1);
  hide();
});

test("a button whose handler never ends stops pulsing soon after the user returns from another app", async () => {
  const { rootTag, hide } = renderScreen(() => <PressArea onPress={() => new Promise(() => {})} />);
  const button = rootTag.querySelector<HTMLElement>("[role=button]");

  await act(async () => button?.click());
  for (const state of ["inactive", "active", "background", "active"]) act(() => void appStateVar(state));
  await pass(1000);
  expect(button?.getAttribute("aria-busy")).toBe("true");
  await pass(3000);
  expect(button?.getAttribute("aria-busy")).toBeNull();
  hide();
});

interface SecondTap {
  kinds?: Parameters<typeof PressArea>[0]["kind"][];
  at?: number;
  afterMs?: number;
  /** How late the app handles the second tap. */
  lateMs?: number;
}

test.each<[string, SecondTap, number]>([
  ["is ignored", {}, 0],
  ["works if both go back", { kinds: ["back", "back"] }, 1],
  ["is ignored if only the first one goes back", { kinds: ["back"] }, 0],
  ["works at another place", { at: 60 }, 1],
  ["works when it is too late for a double tap", { afterMs: 350 }, 1],
  ["is ignored although a busy app handles it later", { lateMs: 200 }, 0],
  ["works if it comes from a keyboard or screen reader", { at: 0 }, 1],
])(
  "a tap right after one on another button %s",
  async (_what, { kinds = [], at = 20, afterMs = 200, lateMs }, count) => {
    const press = vi.fn();
    const { rootTag, hide } = renderScreen(() => (
      <>
        <PressArea kind={kinds[0]} onPress={() => undefined} />
        <PressArea kind={kinds[1]} onPress={press} />
      </>
    ));
    const [first, second] = rootTag.querySelectorAll("[role=button]");
    async function tap(button: Element | undefined, place: number, handledAfterMs = 0) {
      const click = new MouseEvent("click", { bubbles: true, clientX: place, clientY: place });
      Object.defineProperty(click, "timeStamp", { value: Date.now() });
      await pass(handledAfterMs);
      await act(async () => button?.dispatchEvent(click));
    }

    // Ends the double tap of the previous case.
    await tap(first, 200);
    await tap(first, 20);
    await pass(afterMs);
    await tap(second, at, lateMs);
    expect(press).toHaveBeenCalledTimes(count);
    hide();
  },
);

const Stack = createNativeStackNavigator();
const open = vi.fn<(navigation: Pick<NavigationProp<object>, "dispatch">) => unknown>();

function List() {
  const navigation = useNavigation();
  return (
    <PressArea onPress={() => open(navigation)}>
      <Text>열기</Text>
    </PressArea>
  );
}

test.each([
  ["immediately", 0],
  ["after a request", 300],
])("a press that opens a page %s opens it only once, although the list is still visible", async (_when, answerMs) => {
  open.mockReset();
  open.mockImplementation(async (navigation) => {
    if (answerMs > 0) await new Promise((resolve) => setTimeout(resolve, answerMs));
    navigation.dispatch(StackActions.push("Page"));
  });
  const { rootTag, hide } = renderScreen(() => (
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="List" component={List} />
        <Stack.Screen name="Page">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>
  ));
  const button = rootTag.querySelector<HTMLElement>("[role=button]");
  for (const ms of [0, 100, 300, 100]) {
    await act(async () => button?.click());
    await pass(ms);
  }
  expect(open).toHaveBeenCalledTimes(1);
  hide();
});
