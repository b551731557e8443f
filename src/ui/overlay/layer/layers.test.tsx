// @vitest-environment jsdom
import { NavigationContext, type NavigationProp, type ParamListBase } from "@react-navigation/native";
import { act, type ComponentType, useState } from "react";
import { beforeEach, expect, test } from "vitest";
import { renderScreen } from "@/platform/renderScreen.fixture";
import { LayerOnDemand } from "@/ui/overlay/layer/LayerOnDemand";
import { LayerStack, PageLayer } from "@/ui/overlay/layer/LayerStack";
import { type CloseReason, closeLayers } from "@/ui/overlay/layer/layers";
import { ModalLayer } from "@/ui/overlay/layer/ModalLayer";
import { closeLayersAndOpen, requestCloseTop, useUnsentText } from "@/ui/overlay/layer/unsentText";
import { closePopup, closerOf, popupVar } from "@/ui/overlay/popup/centerPopup";
import { PressArea } from "@/ui/press/PressArea";

/** Opens or closes the layer of that name. */
let setOpen: Record<string, (isOpen: boolean) => void> = {};
let isPickerInFront = false;
let steps: string[] = [];

beforeEach(() => {
  setOpen = {};
  isPickerInFront = false;
  steps = [];
  closePopup();
});

function close(name: string, reason: CloseReason) {
  steps.push(`${name}: ${reason}`);
  setOpen[name]?.(false);
}

function Sheet({ name }: { name: string }) {
  const [isOpen, set] = useState(false);
  setOpen[name] = set;
  return isOpen ? <ModalLayer onRequestClose={(reason) => close(name, reason)} /> : null;
}

function Form() {
  const [isOpen, set] = useState(false);
  const [isUnsent, setIsUnsent] = useState(true);
  setOpen.form = set;
  setOpen.unsentText = setIsUnsent;
  return isOpen ? (
    <ModalLayer onRequestClose={(reason) => close("form", reason)}>
      <UnsentText isUnsent={isUnsent} />
    </ModalLayer>
  ) : null;
}

function UnsentText({ isUnsent }: { isUnsent: boolean }) {
  useUnsentText(isUnsent);
  return null;
}

/** The tabs, whose sheets are behind the picker while it is in front. */
const tabs = { isFocused: () => !isPickerInFront } as NavigationProp<ParamListBase>;

const App = () => (
  <LayerStack>
    <PageLayer>
      <NavigationContext value={tabs}>
        <LayerStack>
          <PageLayer />
          <Form />
          <Sheet name="sheet" />
        </LayerStack>
      </NavigationContext>
    </PageLayer>
    <Sheet name="message" />
  </LayerStack>
);

const open = (...names: string[]) => {
  for (const name of names) act(() => setOpen[name]?.(true));
};
/** Returns whether something covered the screen. */
function pressBackKey() {
  let isHandled = false;
  act(() => {
    isHandled = requestCloseTop();
  });
  return isHandled;
}
const isAsking = () => popupVar().payload.open;
const answer = (isConfirmed: boolean) =>
  act(async () => {
    if (isConfirmed) popupVar().payload.action?.(closerOf(popupVar().payload));
    else closePopup();
  });

test("each press of the back key closes what is drawn on top, in whatever order it opened", async () => {
  const { hide } = renderScreen(App);
  open("message", "sheet");
  expect([pressBackKey(), pressBackKey(), pressBackKey()]).toEqual([true, true, false]);
  open("sheet", "message");
  pressBackKey();
  expect(steps).toEqual(["message: back", "sheet: back", "message: back"]);
  hide();
});

test("the back key ignores layers below another screen, and sign-out closes them too", () => {
  const { hide } = renderScreen(App);
  open("sheet");
  isPickerInFront = true;
  expect(pressBackKey()).toBe(false);
  expect(steps).toEqual([]);
  act(() => closeLayers("signOut"));
  expect(steps).toEqual(["sheet: signOut"]);
  hide();
});

test("a form with unsent text asks before the back key closes it, but a message above it closes at once", async () => {
  const { hide } = renderScreen(App);
  open("form", "message");
  pressBackKey();
  expect([isAsking(), ...steps]).toEqual([false, "message: back"]);

  pressBackKey();
  expect(isAsking()).toBe(true);
  await answer(false);
  expect(steps).toEqual(["message: back"]);

  pressBackKey();
  await answer(true);
  expect(steps).toEqual(["message: back", "form: back"]);
  hide();
});

test("a link closes everything before it opens its page, but asks first about unsent text", async () => {
  const { hide } = renderScreen(App);
  const followLink = () => act(() => closeLayersAndOpen(() => steps.push("opened")));
  open("sheet", "message");
  followLink();
  expect(steps).toEqual(["message: link", "sheet: link", "opened"]);

  steps = [];
  open("form", "message");
  followLink();
  expect([isAsking(), ...steps]).toEqual([true, "message: link"]);
  await answer(false);
  followLink();
  await answer(true);
  expect(steps).toEqual(["message: link", "form: link", "opened"]);
  hide();
});

test.each([
  ["a link then opens", () => closeLayersAndOpen(() => steps.push("opened")), ["form: link", "opened"]],
  ["the back key has then closed it", requestCloseTop, ["form: back"]],
])("when the text is sent while the question is open, the question closes, and %s", (_outcome, leave, expected) => {
  const { hide } = renderScreen(App);
  open("form");
  act(() => void leave());
  expect(isAsking()).toBe(true);
  act(() => setOpen.unsentText?.(false));
  expect([isAsking(), ...steps]).toEqual([false, ...expected]);
  hide();
});

let finishLoading: (content: ComponentType) => void = () => undefined;
const loadSlowly = () => new Promise<ComponentType>((resolve) => (finishLoading = resolve));
const SlowSheet = () => <ModalLayer onRequestClose={() => steps.push("slow: back")} />;
const WithSlowSheet = () => (
  <>
    <LayerOnDemand load={loadSlowly} contentProps={{}} onError={() => steps.push("not shown")} />
    <Sheet name="later" />
  </>
);

test("a sheet is a layer from its opening, and stays below those that open while its code loads", async () => {
  const { hide } = renderScreen(WithSlowSheet);
  pressBackKey();
  open("later");
  await act(async () => finishLoading(SlowSheet));
  pressBackKey();
  pressBackKey();
  expect(steps).toEqual(["not shown", "later: back", "slow: back"]);
  hide();
});

const covered = { isFocused: () => false } as NavigationProp<ParamListBase>;
const CoveredScreen = () => (
  <NavigationContext value={covered}>
    <PressArea label="page" onPress={() => steps.push("page")} />
    <ModalLayer onRequestClose={() => undefined}>
      <PressArea label="sheet" onPress={() => steps.push("sheet")} />
    </ModalLayer>
  </NavigationContext>
);

test("the buttons of a sheet work although another screen covers its own, whose buttons do not", () => {
  const { rootTag, hide } = renderScreen(CoveredScreen);
  for (const name of ["page", "sheet"]) act(() => rootTag.querySelector<HTMLElement>(`[aria-label=${name}]`)?.click());
  expect(steps).toEqual(["sheet"]);
  hide();
});
