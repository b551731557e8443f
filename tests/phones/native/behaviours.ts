import type { Device } from "./device";
import type { Behaviour, Renderer } from "./renderer";
import { INSETS, WINDOW } from "./view";

const TRANSITION = 350;

/** The events that simple native views send by themselves. */
export function viewBehaviours(device: Device, renderer: Renderer): Record<string, Behaviour> {
  const { clock } = device;
  const modal: Behaviour = {
    onMount: (view) => renderer.emit(view, "topShow"),
    // On iOS, React Native keeps the content of a hidden modal until this event.
    onChange: (view, { visible }) => visible === false && renderer.emit(view, "topDismiss"),
  };

  return {
    RNCSafeAreaProvider: {
      onMount: (view) => renderer.emit(view, "topInsetsChange", { insets: INSETS, frame: { x: 0, y: 0, ...WINDOW } }),
    },
    RNSScreen: {
      onMount(view) {
        renderer.emit(view, "topWillAppear");
        clock.setTimer(TRANSITION, () => renderer.emit(view, "topAppear"));
      },
    },
    RCTModalHostView: modal,
    ViewManagerAdapter_ExpoImage: {
      onMount(view) {
        if (device.pictureTimeout !== undefined) {
          clock.setTimer(device.pictureTimeout, () => renderer.emit(view, "topError", { error: "timeout" }));
          return;
        }
        device.loadedPictures.add(view.tag);
        renderer.emit(view, "topLoad", { source: { width: 600, height: 600 }, cacheType: "none" });
      },
    },
  };
}
