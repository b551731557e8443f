import type { Device } from "./device";
import type { Renderer } from "./renderer";
import { copyInto } from "./runtime";
import type { View } from "./view";
import { type Packed, Worklets } from "./worklets";

/** Simulates Reanimated's native side: applies animated styles to views, and sends the events of views to worklets. */
export class Animations {
  readonly worklets: Worklets;
  readonly module: object;
  readonly #handlers = new Map<number, { worklet: Packed; eventName: string; tag: number }>();

  constructor(
    private readonly device: Device,
    renderer: Renderer,
  ) {
    this.worklets = new Worklets(device);
    Object.assign(this.worklets.ui, {
      _updateProps(changes: { shadowNodeWrapper: View; updates: object }[]) {
        for (const { shadowNodeWrapper, updates } of changes) renderer.animate(shadowNodeWrapper.tag, updates);
      },
      _measure({ tag }: View) {
        const { x: pageX, y: pageY } = renderer.layout.frameInWindow(tag);
        return { ...renderer.layout.frameOf(tag), pageX, pageY };
      },
      _dispatchCommand: renderer.manager.dispatchCommand,
      _maybeFlushUIUpdatesQueue() {},
      _setGestureState() {},
      _notifyAboutProgress() {},
      _notifyAboutEnd() {},
    });

    let lastId = 0;
    this.module = device.module("Reanimated", {
      getSettledUpdates: () => [],
      getStaticFeatureFlag: () => false,
      registerEventHandler: (worklet: Packed, eventName: string, tag: number) => {
        this.#handlers.set(++lastId, { worklet, eventName, tag });
        return lastId;
      },
      unregisterEventHandler: (id: number) => this.#handlers.delete(id),
    });
  }

  /** Sends an event of a view to the worklets that are registered for it. */
  emit(tag: number, eventName: string, event: object) {
    for (const handler of [...this.#handlers.values()]) {
      if (handler.tag !== tag || handler.eventName !== eventName) continue;
      this.worklets.run(handler.worklet, this.device.clock.now, copyInto(this.worklets.ui, { ...event, eventName }));
    }
  }
}
