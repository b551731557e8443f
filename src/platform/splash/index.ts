import { hide, preventAutoHideAsync } from "expo-splash-screen";
import type { Splash } from "./types";

const splash: Splash = {
  keepSplash: () => void preventAutoHideAsync(),
  hideSplash: hide,
};

export const { keepSplash, hideSplash } = splash;
