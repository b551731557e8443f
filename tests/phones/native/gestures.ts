import type { Animations } from "./animations";
import type { Device } from "./device";

export type GestureKind = "Tap" | "Pan" | "Pinch" | "LongPress";

const State = { Undetermined: 0, Began: 2, Active: 4, End: 5 } as const;
/** The library's constant for gestures whose callbacks are worklets. */
const IN_WORKLET = 1;
const FRAME = 16;

interface Recognizer {
  handlerTag: number;
  name: string;
  config: { enabled?: boolean; numberOfTaps?: number };
  viewTag?: number;
  action?: number;
}

/** Simulates the native side of the gesture library. It does not detect gestures: the test chooses them. */
export class Gestures {
  readonly #recognizers = new Map<number, Recognizer>();

  constructor(
    private readonly device: Device,
    private readonly animations: Animations,
  ) {}

  readonly module = {
    install: () => true,
    createGestureHandler: (name: string, handlerTag: number, config: Recognizer["config"]) =>
      void this.#recognizers.set(handlerTag, { handlerTag, name, config }),
    updateGestureHandler: (handlerTag: number, config: object) => this.#change(handlerTag, { config }),
    attachGestureHandler: (handlerTag: number, viewTag: number, action: number) =>
      this.#change(handlerTag, { viewTag, action }),
    dropGestureHandler: (handlerTag: number) => void this.#recognizers.delete(handlerTag),
  };

  /** Returns the recognizers of this kind on the first view that has any. */
  nearest(kind: GestureKind, viewTags: number[], taps = 1): Recognizer[] {
    const fitting = [...this.#recognizers.values()].filter(
      ({ name, config }) =>
        name === `${kind}GestureHandler` && config.enabled !== false && (config.numberOfTaps ?? 1) === taps,
    );
    const nearest = viewTags.find((tag) => fitting.some(({ viewTag }) => viewTag === tag));
    return fitting.filter(({ viewTag }) => nearest !== undefined && viewTag === nearest);
  }

  /** Performs a whole gesture, with one frame per step. */
  async perform(recognizers: Recognizer[], steps: object[]) {
    const change = (oldState: number, state: number, step?: object) =>
      this.#send(recognizers, "onGestureHandlerStateChange", { ...step, oldState, state });

    change(State.Undetermined, State.Began, steps[0]);
    change(State.Began, State.Active, steps[0]);
    for (const step of steps.slice(1)) {
      await this.device.clock.pass(FRAME);
      this.#send(recognizers, "onGestureHandlerEvent", { ...step, state: State.Active });
    }
    change(State.Active, State.End, steps.at(-1));
  }

  #change(handlerTag: number, change: Partial<Recognizer>) {
    Object.assign(this.#recognizers.get(handlerTag) ?? {}, change);
  }

  #send(recognizers: Recognizer[], eventName: string, event: object) {
    for (const { handlerTag, viewTag = 0, action } of recognizers) {
      if (action === IN_WORKLET) this.animations.emit(viewTag, eventName, { ...event, handlerTag });
      else this.device.emit(eventName, { ...event, handlerTag });
    }
  }
}
