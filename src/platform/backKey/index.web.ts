import { addHandler, pressBackKey, setFallback } from "./handlers";
import type { BackKey } from "./types";

let isListening = false;
let isLeaving = false;

/** The browser's dialogs stand for what a phone lays over the app, which takes the key before the app hears of it. */
function cancelDialog(): boolean {
  const dialog = [...document.querySelectorAll<HTMLDialogElement>("dialog[open]")].at(-1);
  if (dialog?.dispatchEvent(new Event("cancel", { cancelable: true }))) dialog.close();
  return dialog !== undefined;
}

/** One spare entry in the page's history takes each press of the browser's back button, and is then put back. */
function listen() {
  if (isListening) return;
  isListening = true;
  const addSpareEntry = () => history.pushState(null, "");

  addSpareEntry();
  window.addEventListener("popstate", () => {
    if (!cancelDialog() && !pressBackKey()) leaveApp();
    if (!isLeaving) addSpareEntry();
  });
  window.addEventListener("keydown", (event) => {
    // A dialog of the browser closes itself, and an unfinished syllable is given up.
    if (event.key !== "Escape" || event.isComposing || document.querySelector("dialog[open]")) return;
    if (!pressBackKey()) leaveApp();
  });
}

const backKey: BackKey = {
  onBackKey(handler) {
    listen();
    return addHandler(handler);
  },
  setBackKeyFallback(handler) {
    listen();
    return setFallback(handler);
  },
  // A page may not close the tab that its user has opened: the app's icon takes its place.
  leaveApp() {
    isLeaving = true;
    window.location.replace("/closed.html");
  },
};

export const { onBackKey, setBackKeyFallback, leaveApp } = backKey;
