import { handleOpenToastMessage } from "@/ui/popup/toast";

const PAUSE_MS = 500;

/** A moment of rest between the sheet that has gone and the word on what came of it. */
export function toastAfterSheet(text: string) {
  setTimeout(() => handleOpenToastMessage(text), PAUSE_MS);
}
