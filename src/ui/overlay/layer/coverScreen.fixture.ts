import { vi } from "vitest";
import { addLayer } from "@/ui/overlay/layer/layers";

/** Covers the screen with a layer. Returns the function that the app calls to close it. */
export function coverScreen() {
  const close = vi.fn();
  const remove = addLayer({ path: [], order: 0, isInFront: () => true, unsentParts: new Set(), close });
  return close.mockImplementation(remove);
}
