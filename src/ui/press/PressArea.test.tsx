// @vitest-environment jsdom
import { NavigationContainer, type NavigationProp, StackActions, useNavigation } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { act } from "react";
import { Text } from "react-native";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { show } from "@/platform/drawn.fixture";
import { appStateVar } from "@/state/person/session";
import { PressArea } from "@/ui/press/PressArea";

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const pass = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));

test("until its work is done, a press is shown and drops the next ones", async () => {
  const work = vi.fn(() => new Promise((resolve) => setTimeout(resolve, 2000)));
  const { rootTag, hide } = show(() => <PressArea onPress={() => work()} />);
  const button = rootTag.querySelector<HTMLElement>("[role=button]");
  const press = () => act(async () => button?.click());
  const look = () => [button?.getAttribute("aria-busy"), button && getComputedStyle(button).opacity];

  await press();
  await pass(100);
  await press();
  expect(work).toHaveBeenCalledTimes(1);
  expect(look()).toEqual(["true", "0.5"]);

  await pass(2000);
  expect(look()).toEqual([null, "1"]);
  await press();
  expect(work).toHaveBeenCalledTimes(2);
  hide();
});

test("what another app never ends can be pressed again soon after the user is back", async () => {
  const work = vi.fn(() => new Promise(() => {}));
  const { rootTag, hide } = show(() => <PressArea onPress={work} />);
  const button = rootTag.querySelector<HTMLElement>("[role=button]");
  const press = () => act(async () => button?.click());

  await press();
  for (const state of ["inactive", "active", "background", "active"]) act(() => void appStateVar(state));
  await pass(1000);
  await press();
  expect(work).toHaveBeenCalledTimes(1);

  await pass(3000);
  expect(button?.getAttribute("aria-busy")).toBeNull();
  await press();
  expect(work).toHaveBeenCalledTimes(2);
  hide();
});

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
  ["at once", 0],
  ["after an answer", 300],
])("a press that opens a page %s opens it once, although the list is still in sight", async (_when, answerMs) => {
  open.mockReset();
  open.mockImplementation(async (navigation) => {
    if (answerMs > 0) await new Promise((resolve) => setTimeout(resolve, answerMs));
    navigation.dispatch(StackActions.push("Page"));
  });
  const { rootTag, hide } = show(() => (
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
