import type { Splash } from "./types";

const MARK = "M14 20H44V22.5H37.5L55.5 68 73 22.5H65V20H89V22.5H77L54 82H50L23 22.5H14Z";

let splashElement: HTMLElement | undefined;

const splash: Splash = {
  keepSplash() {
    if (splashElement) return;
    splashElement = document.createElement("div");
    splashElement.innerHTML = `<svg viewBox="0 0 100 100" width="96" aria-label="VESK"><path d="${MARK}"/></svg>`;
    Object.assign(splashElement.style, {
      alignItems: "center",
      background: "#fff",
      display: "flex",
      inset: "0",
      justifyContent: "center",
      position: "fixed",
      transition: "opacity 200ms",
      zIndex: "2147483647",
    });
    document.body.append(splashElement);
  },
  hideSplash() {
    const element = splashElement;
    if (!element) return;
    splashElement = undefined;
    Object.assign(element.style, { opacity: "0", pointerEvents: "none" });
    setTimeout(() => element.remove(), 200);
  },
};

export const { keepSplash, hideSplash } = splash;
