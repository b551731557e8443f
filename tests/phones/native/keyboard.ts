import type { Animations } from "./animations";
import type { Device } from "./device";
import type { Behaviour, Renderer } from "./renderer";
import { INSETS, type View, WINDOW } from "./view";

export const KEYBOARD_HEIGHT = 300;
export const TEXT_INPUTS = ["AndroidTextInput", "RCTSinglelineTextInputView", "RCTMultilineTextInputView"];

const SLIDE = 250;

/** Simulates the focus of text inputs and the keyboard. */
export class Keyboard implements Behaviour {
  #focused?: View;
  #isShown = false;

  constructor(
    private readonly device: Device,
    private readonly renderer: Renderer,
    private readonly animations: Animations,
  ) {}

  readonly module = {
    keyboardBorderRadius: 0,
    dismiss: () => this.blur(),
    viewPositionInWindow: async (tag: number) => this.device.copyToApp(this.renderer.layout.frameInWindow(tag)),
  };

  onMount(view: View) {
    if (view.props.autoFocus) this.focus(view);
  }

  onCommand(view: View, name: string) {
    if (name === "focus") this.focus(view);
    if (name === "blur" && view.tag === this.#focused?.tag) this.blur();
  }

  focus(view: View) {
    const before = this.#focused;
    if (before?.tag === view.tag && this.isOpen) return;
    this.#focused = view;
    if (before) this.renderer.emit(before, "topBlur");
    this.renderer.emit(view, "topFocus");
    this.#slide("Show", KEYBOARD_HEIGHT, view.tag);
  }

  /** Whether the keyboard is visible. It also hides when its field is removed. */
  get isOpen() {
    return this.#isShown && this.renderer.layout.viewOf(this.#focused?.tag ?? 0) !== undefined;
  }

  /** Hides the keyboard, but keeps the focus. */
  hide() {
    if (this.#focused) this.#slide("Hide", 0, this.#focused.tag);
  }

  blur() {
    const before = this.#focused;
    if (!before) return;
    const wasOpen = this.isOpen;
    this.#focused = undefined;
    this.renderer.emit(before, "topBlur");
    if (wasOpen) this.#slide("Hide", 0, before.tag);
  }

  #slide(way: "Show" | "Hide", height: number, target: number) {
    this.#isShown = way === "Show";
    const event = { height, progress: height / KEYBOARD_HEIGHT, duration: SLIDE, target };
    // Android's height does not include the navigation bar, which the keyboard covers.
    const above = this.device.isAndroid ? Math.max(height - INSETS.bottom, 0) : height;
    const endCoordinates = { screenX: 0, screenY: WINDOW.height - height, width: WINDOW.width, height: above };
    const emitMoment = (moment: string, moves: string[]) => {
      this.device.emit(`KeyboardController::keyboard${moment}`, event);
      // Android sends this event only when the keyboard is fully open or closed.
      if (!this.device.isAndroid || moment.startsWith("Did")) {
        this.device.emit(`keyboard${moment}`, { endCoordinates, duration: SLIDE, easing: "keyboard" });
      }
      const controller = this.renderer.shown.find(({ name }) => name === "KeyboardControllerView");
      for (const move of moves) this.animations.emit(controller?.tag ?? 0, move, event);
    };
    emitMoment(`Will${way}`, ["onKeyboardMoveStart"]);
    this.device.clock.setTimer(SLIDE, () => emitMoment(`Did${way}`, ["onKeyboardMove", "onKeyboardMoveEnd"]));
  }
}
