import type { VariablesOf } from "gql.tada";
import { UPSERT_MOMENT_POST } from "@/api/graphql/documents/posts";
import { mutateCommunity } from "@/features/community/service/requests";
import { loadingOff, loadingOn } from "@/state/person/session";

/**
 * Publishes a post or a review and returns its id, or nothing after a failure. The app is veiled until then: what would
 * be written meanwhile would be lost with the form.
 */
export async function publishPost({ upsertPostArgs }: VariablesOf<typeof UPSERT_MOMENT_POST>) {
  loadingOn();
  try {
    const answer = await mutateCommunity(UPSERT_MOMENT_POST, { upsertPostArgs });
    return answer?.upsertPost?.id;
  } catch {
    return undefined;
  } finally {
    loadingOff();
  }
}
