import type { LinkFollower } from "@/navigation/links/linkFollower";
import { openInSight } from "@/ui/popup/openInSight";
import { pause } from "@/ui/timing/pause";

/** A link as the rules read it. */
export interface LinkText {
  /** What the rules search: the path with its query, without the scheme. */
  path: string;
  /** The whole link, by which the search reads its parameters. */
  whole: string;
}

/** Where a link leads. */
export type Target = (link: LinkText, app: LinkFollower) => unknown;

/** A sheet that opens once the screen beneath it has arrived. */
export function soon(open: () => void, ms = 300) {
  void pause(ms).then(() => openInSight(open));
}

/** "items/IT1" has "items" as its first segment and "IT1", with whatever query follows, as its second. */
export function segment({ path }: LinkText, place: number): string {
  return path.split("/")[place - 1] ?? "";
}
