import { useEffect, useState } from "react";
import { AccessibilityInfo, type HostInstance } from "react-native";
import { createFocusRestorer } from "./focusRestorer";
import type { ScreenReader } from "./types";

const openLayer = createFocusRestorer<HostInstance>();
let lastPressed: HostInstance | undefined;

/** Does nothing for a removed view, because React Native would throw. */
function moveFocus(target: HostInstance) {
  if (target.isConnected) AccessibilityInfo.sendAccessibilityEvent(target, "focus");
}

const screenReader: ScreenReader = {
  useIsScreenReaderOn() {
    const [isOn, setIsOn] = useState(false);
    useEffect(() => {
      AccessibilityInfo.isScreenReaderEnabled().then(setIsOn, () => undefined);
      const subscription = AccessibilityInfo.addEventListener("screenReaderChanged", setIsOn);
      return () => subscription.remove();
    }, []);
    return isOn;
  },
  setLastPressed(pressed) {
    lastPressed = pressed;
  },
  moveFocusIntoLayer() {
    const closeLayer = openLayer(lastPressed);
    return () => closeLayer(moveFocus);
  },
  focusTitle: moveFocus,
  announce(text) {
    AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
  },
};

export const { useIsScreenReaderOn, setLastPressed, moveFocusIntoLayer, focusTitle, announce } = screenReader;
