import type { BottomSheetMethods } from "@gorhom/bottom-sheet/lib/typescript/types";
import { createRef, type RefObject } from "react";

/** Through this a screen opens and closes a sheet that it mounts. */
export interface SheetHandle {
  present(): void;
  close(): void;
  dismiss(): void;
}

/** One showing of a sheet, as its own code sees it. */
export interface PresentedSheet {
  sheet: RefObject<BottomSheetMethods | null>;
  dismiss: () => void;
  /** Where the sheet is on its way to: below 0 it closes. */
  onMove: (index: number) => void;
  onGone: () => void;
}

type Stage = "gone" | "asked for" | "shown" | "closing" | "closing, asked for again";

/** No request is lost: a sheet closes also before it has appeared, and one that is closing comes back when asked for. */
export function createSheetHandle(show: (presented: PresentedSheet | undefined) => void): SheetHandle {
  let stage: Stage = "gone";
  let current: PresentedSheet | undefined;

  function open() {
    // What a former showing still has to tell comes late and is not about this one.
    const own: PresentedSheet = {
      sheet: createRef(),
      dismiss,
      onMove: (index) => own === current && follow(index),
      onGone: () => own === current && end(),
    };
    current = own;
    stage = "asked for";
    show(own);
  }

  function follow(index: number) {
    if (index >= 0) stage = "shown";
    else if (stage === "shown") stage = "closing";
  }

  function end() {
    if (stage === "closing, asked for again") return open();
    stage = "gone";
    current = undefined;
    show(undefined);
  }

  function present() {
    if (stage === "gone") open();
    else if (stage === "closing") stage = "closing, asked for again";
  }

  function dismiss() {
    if (stage === "asked for") end();
    if (stage !== "shown") return;
    stage = "closing";
    current?.sheet.current?.forceClose();
  }

  return { present, close: dismiss, dismiss };
}
