import { makeVar } from "@apollo/client/cache";
import { VeskStorage, VeskStorageIds } from "@/session/storage";

/** Whether the tooltip of the column button is visible. */
export const visibleSearchTooltipVar = makeVar(false);

export function showSearchTooltipOnce() {
  if (!VeskStorage.getBoolean(VeskStorageIds.HasSeenSearchTooltip)) visibleSearchTooltipVar(true);
}

/** Closes the tooltip and never shows it again. */
export function handleCloseVisibleSearchTooltip() {
  if (!visibleSearchTooltipVar()) return;
  visibleSearchTooltipVar(false);
  VeskStorage.set(VeskStorageIds.HasSeenSearchTooltip, true);
}
