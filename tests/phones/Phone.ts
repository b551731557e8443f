import type { NavigationContainerRef, ParamListBase } from "@react-navigation/native";
import type { PushMessage } from "@/platform/push/types";
import type { Device } from "./native/device";
import type { GestureKind } from "./native/gestures";
import { TEXT_INPUTS } from "./native/keyboard";
import { playNativeSide } from "./native/nativeSide";
import { ROOT_TAG } from "./native/renderer";
import { type Fiber, textOf, type View } from "./native/view";
import { WEB_VIEW } from "./native/webViews";

/** A whole text, label, placeholder, test id or picture's address; in a web view, a part of its address or its page. */
export type Wording = string | RegExp;

/** In the phone's own time, which passes much faster than ours. */
const PATIENCE = 10_000;
const GLANCE = 100;
const TO_REST = 600;

interface Registry {
  runApplication(name: string, launch: object): void;
}

/** The app running on a phone whose native side is played, and what a person does with it. */
export class Phone {
  readonly #native: ReturnType<typeof playNativeSide>;
  #edits = 0;

  constructor(readonly device: Device) {
    this.#native = playNativeSide(device);
    device.bundle.script.runInContext(device.app);
    const registry = device.app.RN$AppRegistry as Registry;
    const initialProps = { isHeadless: device.launch.isHeadless };
    registry.runApplication("VeskApp", device.inside({ rootTag: ROOT_TAG, initialProps, fabric: true }));
  }

  get isAndroid() {
    return this.device.isAndroid;
  }

  get views(): View[] {
    return this.#native.renderer.shown;
  }

  get texts(): string[] {
    return this.views.filter(({ name }) => name === "RCTText").map(textOf);
  }

  /** A module of the running app: `phone.module<typeof import("@/ui/popup/toast")>("@/ui/popup/toast")`. */
  module<Exports>(name: string): Exports {
    return (this.device.app.__r as (id: number) => Exports)(this.device.bundle.idOf(name));
  }

  get navigation(): NavigationContainerRef<ParamListBase> {
    let fiber: Fiber | null | undefined = this.views.find(({ name }) => name === "RNSScreenStack")?.handle;
    for (; fiber; fiber = fiber.return) {
      const provided = Object(fiber.memoizedProps?.value);
      if ("getCurrentRoute" in provided) return provided;
    }
    throw new Error("No navigator is drawn.");
  }

  /** What the app has handed to a native method of this name, call by call. */
  callsOf(method: string): unknown[][] {
    return this.device.calls.filter((call) => call.method === method).map(({ given }) => given);
  }

  /** Lets the phone's time pass: by default until what slides has arrived. */
  wait(duration = TO_REST) {
    return this.device.clock.pass(duration);
  }

  async until<Found>(look: () => Found | undefined | false, what: string): Promise<Found> {
    for (let waited = 0; waited <= PATIENCE; waited += GLANCE) {
      await this.wait(waited > 0 ? GLANCE : 0);
      const found = look();
      if (found) return found;
    }
    const labels = this.views.flatMap(({ props }) => props.accessibilityLabel ?? []);
    const last = (texts: unknown[]) => texts.join(" | ").slice(-900);
    throw new Error(`Waited in vain for ${what}.\nTexts: ${last(this.texts)}\nLabels: ${last(labels)}`);
  }

  /** Waits until the first screen is drawn and has the answers to its requests. */
  async untilStarted() {
    await this.until(() => this.texts.length > 0, "the first screen");
    await this.wait(GLANCE);
  }

  /** Waits for a view that says this. Of several it gives the last, which lies on top. */
  find(wording: Wording, among: (view: View) => boolean = () => true): Promise<View> {
    return this.until(() => this.views.findLast((view) => among(view) && this.#says(view, wording)), `${wording}`);
  }

  async gone(wording: Wording) {
    await this.until(() => !this.views.some((view) => this.#says(view, wording)), `${wording} to go`);
  }

  async tap(wording: Wording) {
    const view = await this.find(wording);
    const { renderer, gestures } = this.#native;
    const { x, y } = renderer.layout.frameInWindow(view.tag);
    const touch = { identifier: 0, target: view.tag, pageX: x, pageY: y, timestamp: this.device.clock.now };
    renderer.emitDiscrete(view, "topTouchStart", { ...touch, touches: [touch], changedTouches: [touch] });
    renderer.emitDiscrete(view, "topTouchEnd", { ...touch, touches: [], changedTouches: [touch] });
    await gestures.perform(gestures.nearest("Tap", this.#around(view)), [{ x, y, absoluteX: x, absoluteY: y }]);
    await this.wait();
  }

  /** Calls up the keyboard and puts this text in place of the field's. */
  async type(field: Wording, text: string) {
    const view = await this.#field(field);
    this.#native.keyboard.focus(view);
    this.#native.renderer.emitDiscrete(view, "topChange", { text, eventCount: ++this.#edits });
    await this.wait();
  }

  async pressReturn(field: Wording) {
    const view = await this.#field(field);
    this.#native.renderer.emitDiscrete(view, "topSubmitEditing", { text: view.props.text });
    this.#native.keyboard.blur();
    await this.wait();
  }

  drag(wording: Wording, { x = 0, y = 0 }) {
    return this.#gesture("Pan", wording, (part) => ({
      translationX: x * part,
      translationY: y * part,
      velocityX: x * 5,
      velocityY: y * 5,
    }));
  }

  pinch(wording: Wording, scale: number) {
    return this.#gesture("Pinch", wording, (part) => ({ scale: 1 + (scale - 1) * part, focalX: 100, focalY: 100 }));
  }

  /** Scrolls the upright list around this view; without a distance, to its end. */
  async scroll(wording: Wording, distance = Number.POSITIVE_INFINITY) {
    const { renderer, animations } = this.#native;
    const list = this.#around(await this.find(wording))
      .map((tag) => renderer.layout.viewOf(tag))
      .find((view) => view?.name === "RCTScrollView" && !view.props.horizontal);
    if (!list) throw new Error(`Nothing scrolls around ${wording}.`);
    const layoutMeasurement = renderer.layout.frameOf(list.tag);
    const contentSize = renderer.layout.frameOf(list.children.at(-1)?.tag ?? 0);
    const y = Math.max(Math.min(distance, contentSize.height - layoutMeasurement.height), 0);
    const event = { contentOffset: { x: 0, y }, contentSize, layoutMeasurement };
    renderer.emit(list, "topScroll", event);
    animations.emit(list.tag, "onScroll", event);
    await this.wait();
  }

  /** How far below the window's top this view begins and ends, with what animations have moved it by. */
  edgesOf({ tag }: View) {
    const { layout } = this.#native.renderer;
    const moves = this.#around(layout.viewOf(tag)).flatMap((around) => layout.propsOf(around).transform ?? []);
    const { y, height } = layout.frameInWindow(tag);
    const top = moves.reduce((sum: number, move) => sum + (Object(move).translateY ?? 0), y);
    return { top, bottom: top + height };
  }

  async bottomOf(wording: Wording): Promise<number> {
    return this.edgesOf(await this.find(wording)).bottom;
  }

  /** Android's back key. */
  async pressBack() {
    this.device.emit("hardwareBackPress");
    await this.wait();
  }

  /** The swipe from an iPhone's left edge, which the innermost stack with a screen to go back to takes. */
  async swipeBack() {
    const stack = this.views.findLast(({ name, children }) => name === "RNSScreenStack" && children.length > 1);
    const screen = stack?.children.at(-1);
    if (!screen || screen.props.gestureEnabled === false) return;
    const isPrevented = screen.props.preventNativeDismiss === true;
    this.#native.renderer.emit(screen, isPrevented ? "topNativeDismissCancelled" : "topDismissed", { dismissCount: 1 });
    await this.wait();
    // iOS never shows the view of a dismissed screen again.
    const isStillDrawn = this.views.some((view) => view.children.some(({ tag }) => tag === screen.tag));
    if (!isPrevented && isStillDrawn) throw new Error("The app draws a screen that was swiped away.");
  }

  /** The person leaves the app, or comes to it. */
  async moveTo(state: "active" | "background") {
    this.device.emit("appStateDidChange", { app_state: state });
    await this.wait();
  }

  /** Follows a link, as a tap on a marketing push does. */
  async openLink(url: string) {
    this.device.emit("pushNotificationEvent", { url, payload_type: "push_opened" });
    await this.wait();
  }

  /** A push arrives while the app is in front. */
  async receivePush(message: PushMessage) {
    this.device.emit("rnfb_messaging_message_received", message);
    await this.wait();
  }

  async tapPush(message: PushMessage) {
    this.device.emit("rnfb_messaging_notification_opened", message);
    await this.wait();
  }

  /** The web view on top: its page, and what a page can do to the app. */
  async webView() {
    const { webViews } = this.#native;
    const view = await this.until(() => this.views.findLast((shown) => webViews.pageOf(shown)), "a web view");
    return {
      page: () => webViews.pageOf(view),
      /** With `from`, as the page at that address, to which the view has gone on. */
      post: (message: string | object, from?: string) => {
        webViews.post(view, typeof message === "string" ? message : JSON.stringify(message), from);
        return this.wait();
      },
      /** Calls up the keyboard for a field of the page. */
      write: () => {
        this.#native.keyboard.focus(view);
        return this.wait();
      },
      bottom: () => this.edgesOf(view).bottom,
      goOn: (address: string, isReachable?: boolean) => {
        webViews.goOn(view, address, isReachable);
        return this.wait();
      },
      leaveFor: (address: string) => {
        webViews.leave(view, address);
        return this.wait();
      },
      leaveFrameFor: (address: string) => {
        webViews.leaveFrame(view, address);
        return this.wait();
      },
    };
  }

  switchOff() {
    this.#native.renderer.layout.free();
  }

  #says(view: View, wording: Wording): boolean {
    if (view.name === WEB_VIEW) {
      const { address = "", html = "", received = [] } = this.#native.webViews.pageOf(view) ?? {};
      const holds = (text: string) => (typeof wording === "string" ? text.includes(wording) : wording.test(text));
      return [address, html, ...received].some(holds);
    }
    const { accessibilityLabel, placeholder, testID, title, text, source } = view.props;
    const isText = view.name === "RCTText" || view.name === "RCTVirtualText";
    const own = view.name === "RCTRawText" ? [] : [isText ? textOf(view) : text];
    const pictures = [source].flat().map((picture) => Object(picture).uri);
    return [...own, ...pictures, accessibilityLabel, placeholder, testID, title].some(
      (said) => typeof said === "string" && (typeof wording === "string" ? said === wording : wording.test(said)),
    );
  }

  #field(wording: Wording) {
    return this.find(wording, ({ name }) => TEXT_INPUTS.includes(name));
  }

  /** The tags of a view and of those around it, from within. */
  #around(view: View | undefined): number[] {
    return view ? [view.tag, ...this.#around(this.#native.renderer.layout.parentOf(view.tag))] : [];
  }

  async #gesture(kind: GestureKind, wording: Wording, stepAt: (part: number) => object) {
    const recognizers = this.#native.gestures.nearest(kind, this.#around(await this.find(wording)));
    if (recognizers.length === 0) throw new Error(`Nothing around ${wording} follows a ${kind} gesture.`);
    const place = { x: 100, y: 100, absoluteX: 100, absoluteY: 100, numberOfPointers: kind === "Pinch" ? 2 : 1 };
    await this.#native.gestures.perform(
      recognizers,
      [0, 0.25, 0.5, 1].map((part) => ({ ...place, ...stepAt(part) })),
    );
    await this.wait();
  }
}
