import type { VariablesOf } from "gql.tada";
import {
  GET_MOMENT_POST_AND_COMMENTS_DATA,
  SELLER_MOMENT_LIST,
  UPSERT_MOMENT_POST,
} from "@/api/graphql/documents/posts";
import { isOutcomeUnknown } from "@/api/outcome";
import { mutateCommunity, queryCommunity } from "@/features/community/service/requests";
import { loadingOff, loadingOn, userVar } from "@/state/user/session";
import { showFailureToast } from "@/ui/overlay/popup/showFailure";
import { handleOpenToastMessage } from "@/ui/overlay/toast/toast";

type PostInput = VariablesOf<typeof UPSERT_MOMENT_POST>["upsertPostArgs"];

const NOT_PUBLISHED = "글을 올리지 못했습니다. 잠시 후 다시 시도해 주세요.";

/** Photos of new posts whose answer was lost. Each photo belongs to one post only. */
const photoIdsWithLostAnswer = new Set<string>();

const NEWEST_POSTS = 5;

async function hasPhoto(postId: string, imageIds: readonly string[]): Promise<boolean> {
  const variables = { getPostArgs: { postId }, listCommentsArgs: { targetId: postId } };
  const answer = await queryCommunity(GET_MOMENT_POST_AND_COMMENTS_DATA, variables);
  return answer?.getPost.images.some(({ id }) => imageIds.includes(id)) ?? false;
}

/** Finds one of the user's newest posts by its photos. Reads each post, because a list has no ids of photos. */
async function findPublishedId(imageIds: readonly string[]): Promise<string | undefined> {
  const userId = userVar()?.id;
  if (!userId) return undefined;
  const answer = await queryCommunity(SELLER_MOMENT_LIST, { userListPostArgs: { userId } });
  const newest = answer?.userListPosts?.posts.slice(0, NEWEST_POSTS) ?? [];
  const found = await Promise.all(newest.map(({ id }) => hasPhoto(id, imageIds)));
  return newest.find((_, index) => found[index])?.id;
}

async function sendPost(upsertPostArgs: PostInput): Promise<string | undefined> {
  const answer = await mutateCommunity(UPSERT_MOMENT_POST, { upsertPostArgs });
  return answer?.upsertPost?.id;
}

/** Updates the post if an unanswered request has published it, because the server does not detect duplicates. */
async function sendNewPost(post: PostInput): Promise<string | undefined> {
  const { imageIds } = post;
  const isRetry = imageIds.some((id) => photoIdsWithLostAnswer.has(id));
  const postId = isRetry ? await findPublishedId(imageIds) : undefined;
  try {
    return await sendPost({ ...post, ...(postId && { postId }) });
  } catch (error) {
    if (!isOutcomeUnknown(error)) throw error;
    for (const id of imageIds) photoIdsWithLostAnswer.add(id);
    const publishedId = postId ? undefined : await findPublishedId(imageIds).catch(() => undefined);
    if (publishedId) return publishedId;
    throw error;
  }
}

/**
 * Publishes or changes a post or a review. Returns its id, or undefined after showing the error. Blocks the app during
 * the request, because the form closes after it, and later input would be lost.
 */
export async function publishPost(post: PostInput): Promise<string | undefined> {
  loadingOn();
  try {
    const id = await (post.postId ? sendPost(post) : sendNewPost(post));
    if (!id) handleOpenToastMessage(NOT_PUBLISHED);
    return id;
  } catch (error) {
    showFailureToast(error, NOT_PUBLISHED);
    return undefined;
  } finally {
    loadingOff();
  }
}
