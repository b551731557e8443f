// @vitest-environment jsdom
import { createNavigationContainerRef, NavigationContainer, StackActions } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { act } from "react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { renderScreen } from "@/platform/renderScreen.fixture";
import { watchScreen } from "@/routes/watchScreen";
import { LayerStack } from "@/ui/overlay/layer/LayerStack";
import { closePopup, openPopup } from "@/ui/overlay/popup/centerPopup";
import { PopupWrapper } from "@/ui/overlay/popup/PopupWrapper";
import { showSpinnerUntilDone } from "@/ui/overlay/spinner/backgroundWork";
import { LoadingHost } from "@/ui/overlay/spinner/LoadingHost";

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const pass = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));
const Stack = createNativeStackNavigator();
const app = createNavigationContainerRef();
const Empty = () => null;

function start() {
  const { rootTag, hide } = renderScreen(() => (
    <NavigationContainer ref={app}>
      <Stack.Navigator>
        <Stack.Screen name="List" component={Empty} />
        <Stack.Screen name="Page" component={Empty} />
      </Stack.Navigator>
      <LayerStack>
        <LoadingHost />
        <PopupWrapper />
      </LayerStack>
    </NavigationContainer>
  ));
  return { hide, isShown: () => rootTag.querySelector("[role=progressbar]") !== null };
}

test.each([
  ["it has ended", (end: () => void) => end()],
  ["the user has gone on", () => app.dispatch(StackActions.push("Page"))],
  ["a popup opens", () => openPopup({ open: true })],
])("the spinner for work without a button is visible until %s", async (_until, stop) => {
  const { hide, isShown } = start();
  await pass(0);
  let end = () => {};
  const work = new Promise<void>((resolve) => {
    end = resolve;
  });
  act(() => showSpinnerUntilDone(work, watchScreen(app)));
  await pass(1000);
  await act(() => vi.dynamicImportSettled());
  expect(isShown()).toBe(true);

  await act(async () => stop(end));
  await pass(0);
  expect(isShown()).toBe(false);
  closePopup();
  hide();
});
