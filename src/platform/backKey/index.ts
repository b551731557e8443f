import { BackHandler } from "react-native";
import { addHandler, pressBackKey, setFallback } from "./handlers";
import type { BackKey } from "./types";

let subscription: { remove(): void } | undefined;

/**
 * Subscribes again, because React Native calls the newest listener first, and the navigation container subscribes after
 * its screens.
 */
function moveListenerToFront() {
  queueMicrotask(() => {
    subscription?.remove();
    subscription = BackHandler.addEventListener("hardwareBackPress", pressBackKey);
  });
}

const backKey: BackKey = {
  onBackKey(handler) {
    moveListenerToFront();
    return addHandler(handler);
  },
  setBackKeyFallback(handler) {
    moveListenerToFront();
    return setFallback(handler);
  },
  leaveApp: () => BackHandler.exitApp(),
};

export const { onBackKey, setBackKeyFallback, leaveApp } = backKey;
