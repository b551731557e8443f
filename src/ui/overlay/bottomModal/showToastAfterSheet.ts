import { handleOpenToastMessage } from "@/ui/overlay/toast/toast";

const PAUSE_MS = 500;

/** Shows a toast shortly after a sheet has closed. */
export function showToastAfterSheet(text: string) {
  setTimeout(() => handleOpenToastMessage(text), PAUSE_MS);
}
