import type { MomentPostDetail } from "@/api/graphql/documents/posts";
import { appConfig } from "@/config/appConfig";
import { MINUTE } from "@/ui/timing/durations";

/** What the options sheet is about, and who wrote it. */
export type TargetInfo =
  | { type: "POST"; userId: string | undefined }
  | { type: "COMMENT"; userId: string | undefined; commentId: string; content: string };

const DEVELOPMENT_WAIT_MS = 5 * MINUTE;
const WAITING_DAYS = 7;

/** A review stays for a week; other posts can go at once. */
export function isDeletable(
  { type, createdAt }: Pick<MomentPostDetail, "type" | "createdAt">,
  now = Date.now(),
  isDevelopment = appConfig.IS_DEVELOPMENT,
): boolean {
  if (type !== "BUYER_ITEM_REVIEW") return true;
  if (isDevelopment) return now > createdAt + DEVELOPMENT_WAIT_MS;
  const day = new Date(createdAt);
  return now > day.setDate(day.getDate() + WAITING_DAYS);
}
