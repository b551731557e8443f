import { atom } from "jotai";
import type { RefObject } from "react";
import { atomWithMMKV } from "@/state/atoms";

interface ClosableSheet {
  close(): void;
}

/** Lets other components close the promotional sheet. `current` is null until there are banners. */
export const BottomSheetPopUpRef = atom<RefObject<ClosableSheet | null>>({ current: null });

/** When the user last pressed "오늘 그만 보기" in the promotional sheet; 0 if never. */
export const closeBottomSheetPopupAtom = atomWithMMKV("closeBottomSheetPopup", 0);
