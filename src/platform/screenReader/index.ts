import { useEffect, useState } from "react";
import { AccessibilityInfo, type HostInstance } from "react-native";
import { createOpeners } from "./openers";
import type { ScreenReader } from "./types";

const enter = createOpeners<HostInstance>();
let lastPressed: HostInstance | undefined;

/** React Native throws for what is gone. */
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
    const leave = enter(lastPressed);
    return () => leave(moveTo);
  },
  readTitle: moveTo,
  announce(text) {
    AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
  },
};

export const { useIsScreenRead, notePress, enterLayer, readTitle, announce } = screenReader;
