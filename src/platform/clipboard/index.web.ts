import type { Clipboard } from "./types";

const clipboard: Clipboard = {
  copyText: (text) => navigator.clipboard.writeText(text),
};

export const { copyText } = clipboard;
