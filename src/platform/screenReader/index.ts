import { useEffect, useState } from "react";
import { AccessibilityInfo, type HostInstance } from "react-native";
import type { ScreenReader } from "./types";

let lastPressed: HostInstance | undefined;

/** What opened a layer may be gone by the time that closes; React Native would throw. */
function moveTo(target: HostInstance) {
  if (target.isConnected) AccessibilityInfo.sendAccessibilityEvent(target, "focus");
}

const screenReader: ScreenReader = {
  useIsScreenRead() {
    const [isRead, setIsRead] = useState(false);
    useEffect(() => {
      AccessibilityInfo.isScreenReaderEnabled().then(setIsRead, () => undefined);
      const subscription = AccessibilityInfo.addEventListener("screenReaderChanged", setIsRead);
      return () => subscription.remove();
    }, []);
    return isRead;
  },
  notePress(pressed) {
    lastPressed = pressed;
  },
  enterLayer() {
    const opener = lastPressed;
    return () => opener && moveTo(opener);
  },
  readTitle: moveTo,
};

export const { useIsScreenRead, notePress, enterLayer, readTitle } = screenReader;
