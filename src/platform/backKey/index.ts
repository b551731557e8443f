import { BackHandler } from "react-native";
import { addHandler, pressBackKey, setFallback } from "./handlers";
import type { BackKey } from "./types";

let subscription: { remove(): void } | undefined;

/** The navigation container listens too, and subscribes after the screens that it holds. They must be asked before it. */
function comeFirst() {
  queueMicrotask(() => {
    subscription?.remove();
    subscription = BackHandler.addEventListener("hardwareBackPress", pressBackKey);
  });
}

const backKey: BackKey = {
  onBackKey(handler) {
    comeFirst();
    return addHandler(handler);
  },
  setBackKeyFallback(handler) {
    comeFirst();
    return setFallback(handler);
  },
  leaveApp: () => BackHandler.exitApp(),
};

export const { onBackKey, setBackKeyFallback, leaveApp } = backKey;
