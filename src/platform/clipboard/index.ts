import { setStringAsync } from "expo-clipboard";
import type { Clipboard } from "./types";

const clipboard: Clipboard = {
  async copyText(text) {
    await setStringAsync(text);
  },
};

export const { copyText } = clipboard;
