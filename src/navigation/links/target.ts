import type { LinkFollower } from "@/navigation/links/linkFollower";
import { closeLayersAndOpen } from "@/ui/overlay/layer/unsentText";
import { pause } from "@/ui/timing/pause";

export interface LinkText {
  /** The path with its query, without the scheme. The rules compare it. */
  path: string;
  /** The whole link. */
  whole: string;
}

/** Opens the target of a link. */
export type Target = (link: LinkText, app: LinkFollower) => unknown;

/** Opens a sheet after the transition to the screen below it. */
export function openAfterTransition(open: () => void, ms = 300) {
  void pause(ms).then(() => closeLayersAndOpen(open));
}

/** Returns a segment of the path, counted from 1: segment 2 of "items/IT1" is "IT1". The last one includes the query. */
export function getSegment({ path }: LinkText, position: number): string {
  return path.split("/")[position - 1] ?? "";
}
