import type { BottomSheetMethods } from "@gorhom/bottom-sheet/lib/typescript/types";
import { createRef, type RefObject } from "react";
import { announceLayerChange } from "@/ui/overlay/layer/layers";

/** A screen opens and closes its sheet with this. */
export interface SheetHandle {
  present(): void;
  close(): void;
  dismiss(): void;
}

/** The props of an open sheet. Each opening has its own. */
export interface PresentedSheet {
  sheet: RefObject<BottomSheetMethods | null>;
  dismiss: () => void;
  /** Whether `dismiss` was called. Otherwise, a sheet that closes was swiped away. */
  isDismissed: () => boolean;
  /** Whether the close animation is running. */
  isClosing: () => boolean;
  /** Called when the sheet starts to move. `index` is its target position. Below 0, the sheet closes. */
  onPositionChange: (index: number) => void;
  onClosed: () => void;
}

type Stage = "closed" | "opening" | "open" | "closing" | "closing, then reopening";

/** Handles calls at any time: a sheet can close before it is visible, and can be opened again while it is closing. */
export function createSheetHandle(show: (presented: PresentedSheet | undefined) => void): SheetHandle {
  let stage: Stage = "closed";
  let current: PresentedSheet | undefined;
  let isDismissed = false;

  function open() {
    // Ignores late events of a previous opening.
    const opened: PresentedSheet = {
      sheet: createRef(),
      dismiss,
      isDismissed: () => isDismissed,
      isClosing: () => opened !== current || stage.startsWith("closing"),
      onPositionChange: (index) => opened === current && handleMove(index),
      onClosed: () => opened === current && handleClosed(),
    };
    current = opened;
    isDismissed = false;
    stage = "opening";
    show(opened);
  }

  function handleMove(index: number) {
    if (index >= 0) stage = "open";
    else if (stage === "open") stage = "closing";
    announceLayerChange();
  }

  function handleClosed() {
    if (stage === "closing, then reopening") return open();
    stage = "closed";
    current = undefined;
    show(undefined);
  }

  function present() {
    if (stage === "closed") open();
    else if (stage === "closing") stage = "closing, then reopening";
  }

  function dismiss() {
    if (stage === "opening") handleClosed();
    if (stage !== "open") return;
    stage = "closing";
    isDismissed = true;
    announceLayerChange();
    current?.sheet.current?.forceClose();
  }

  return { present, close: dismiss, dismiss };
}
