import type { Splash } from "./types";

const MARK = "M14 20H44V22.5H37.5L55.5 68 73 22.5H65V20H89V22.5H77L54 82H50L23 22.5H14Z";

let curtain: HTMLElement | undefined;

const splash: Splash = {
  keepSplash() {
    if (curtain) return;
    curtain = document.createElement("div");
    curtain.innerHTML = `<svg viewBox="0 0 100 100" width="96" aria-label="VESK"><path d="${MARK}"/></svg>`;
    Object.assign(curtain.style, {
      alignItems: "center",
      background: "#fff",
      display: "flex",
      inset: "0",
      justifyContent: "center",
      position: "fixed",
      transition: "opacity 200ms",
      zIndex: "2147483647",
    });
    document.body.append(curtain);
  },
  hideSplash() {
    const leaving = curtain;
    if (!leaving) return;
    curtain = undefined;
    Object.assign(leaving.style, { opacity: "0", pointerEvents: "none" });
    setTimeout(() => leaving.remove(), 200);
  },
};

export const { keepSplash, hideSplash } = splash;
