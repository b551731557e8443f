import type { MomentPostDetail } from "@/api/graphql/documents/posts";
import { appConfig } from "@/config/appConfig";
import { DAY, MINUTE } from "@/ui/timing/durations";

/** The target of the options sheet, and its author's id. */
export type TargetInfo =
  | { type: "POST"; userId: string | undefined }
  | { type: "COMMENT"; userId: string | undefined; commentId: string; content: string };

const DEVELOPMENT_WAIT_MS = 5 * MINUTE;
const WAIT_MS = 7 * DAY;

/** A review can be deleted after a week, other posts at once. */
export function isDeletable(
  { type, createdAt }: Pick<MomentPostDetail, "type" | "createdAt">,
  now = Date.now(),
  isDevelopment = appConfig.IS_DEVELOPMENT,
): boolean {
  if (type !== "BUYER_ITEM_REVIEW") return true;
  return now > createdAt + (isDevelopment ? DEVELOPMENT_WAIT_MS : WAIT_MS);
}
