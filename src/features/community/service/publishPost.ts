import type { VariablesOf } from "gql.tada";
import { LIST_PHOTOS_OF_POSTS, UPSERT_MOMENT_POST } from "@/api/graphql/documents/posts";
import { isOutcomeUnknown } from "@/api/outcome";
import { mutateCommunity, queryCommunity } from "@/features/community/service/requests";
import { loadingOff, loadingOn, userVar } from "@/state/person/session";
import { toastFailure } from "@/ui/popup/explainFailure";
import { handleOpenToastMessage } from "@/ui/popup/toast";

type Writing = VariablesOf<typeof UPSERT_MOMENT_POST>["upsertPostArgs"];

const NOT_PUBLISHED = "글을 올리지 못했습니다. 잠시 후 다시 시도해 주세요.";

/** Photos of new posts whose answer was lost. Each photo is uploaded for one post. */
const unanswered = new Set<string>();

/** Looks for the user's newest post that shows one of the photos. */
async function findPublished(imageIds: readonly string[]): Promise<string | undefined> {
  const userId = userVar()?.id;
  if (!userId) return undefined;
  const answer = await queryCommunity(LIST_PHOTOS_OF_POSTS, { userListPostArgs: { userId } });
  return answer?.userListPosts?.posts.find(({ images }) => images.some(({ id }) => imageIds.includes(id)))?.id;
}

async function sendPost(upsertPostArgs: Writing): Promise<string | undefined> {
  const answer = await mutateCommunity(UPSERT_MOMENT_POST, { upsertPostArgs });
  return answer?.upsertPost?.id;
}

/** The server would publish a new post twice. One that an unanswered request has published is changed instead. */
async function sendNewPost(writing: Writing): Promise<string | undefined> {
  const { imageIds } = writing;
  const wasSent = imageIds.some((id) => unanswered.has(id));
  const postId = wasSent ? await findPublished(imageIds) : undefined;
  try {
    return await sendPost({ ...writing, ...(postId && { postId }) });
  } catch (error) {
    if (!isOutcomeUnknown(error)) throw error;
    for (const id of imageIds) unanswered.add(id);
    const published = postId ? undefined : await findPublished(imageIds).catch(() => undefined);
    if (published) return published;
    throw error;
  }
}

/**
 * Publishes or changes a post or a review and returns its id. After a failure it says so and returns nothing. The app is
 * veiled until then: what would be written in between would be lost with the form.
 */
export async function publishPost(writing: Writing): Promise<string | undefined> {
  loadingOn();
  try {
    const id = await (writing.postId ? sendPost(writing) : sendNewPost(writing));
    if (!id) handleOpenToastMessage(NOT_PUBLISHED);
    return id;
  } catch (error) {
    toastFailure(error, NOT_PUBLISHED);
    return undefined;
  } finally {
    loadingOff();
  }
}
