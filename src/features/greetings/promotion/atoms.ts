import { atom } from "jotai";
import type { RefObject } from "react";
import { atomWithMMKV } from "@/state/atoms";

interface ClosableSheet {
  close(): void;
}

/** The promotional sheet, for whoever must close it. Empty until it has banners to show. */
export const BottomSheetPopUpRef = atom<RefObject<ClosableSheet | null>>({ current: null });

/** When the user last asked not to see the promotional sheet again that day; 0 when never. */
export const closeBottomSheetPopupAtom = atomWithMMKV("closeBottomSheetPopup", 0);
