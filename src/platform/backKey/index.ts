import { BackHandler } from "react-native";
import { addHandler, pressBackKey, setPolicy } from "./handlers";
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
  setBackKeyPolicy(policy) {
    moveListenerToFront();
    return setPolicy(policy);
  },
  leaveApp: () => BackHandler.exitApp(),
};

export const { onBackKey, setBackKeyPolicy, leaveApp } = backKey;
