import type { VariablesOf } from "gql.tada";
import { UPSERT_MOMENT_POST } from "@/api/graphql/documents/posts";
import { mutateCommunity } from "@/features/community/service/requests";
import { loadingOff, loadingOn } from "@/state/person/session";
import { toastFailure } from "@/ui/popup/explainFailure";
import { handleOpenToastMessage } from "@/ui/popup/toast";

const NOT_PUBLISHED = "글을 올리지 못했습니다. 잠시 후 다시 시도해 주세요.";

/**
 * Publishes a post or a review and returns its id. After a failure it says so and returns nothing. The app is veiled until then: what would
 * be written in between would be lost with the form.
 */
export async function publishPost({ upsertPostArgs }: VariablesOf<typeof UPSERT_MOMENT_POST>) {
  loadingOn();
  try {
    const answer = await mutateCommunity(UPSERT_MOMENT_POST, { upsertPostArgs });
    const id = answer?.upsertPost?.id;
    if (!id) handleOpenToastMessage(NOT_PUBLISHED);
    return id;
  } catch (error) {
    toastFailure(error, NOT_PUBLISHED);
    return undefined;
  } finally {
    loadingOff();
  }
}
