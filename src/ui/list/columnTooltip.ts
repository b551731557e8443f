import { makeVar } from "@apollo/client/cache";
import { VeskStorage, VeskStorageIds } from "@/session/storage";

/** Whether the bubble shows that explains the switch between two and three columns. */
export const visibleSearchTooltipVar = makeVar(false);

export function showSearchTooltipOnce() {
  if (!VeskStorage.getBoolean(VeskStorageIds.HasSeenSearchTooltip)) visibleSearchTooltipVar(true);
}

/** Closes the bubble for good. */
export function handleCloseVisibleSearchTooltip() {
  if (!visibleSearchTooltipVar()) return;
  visibleSearchTooltipVar(false);
  VeskStorage.set(VeskStorageIds.HasSeenSearchTooltip, true);
}
