import {
  CREATE_MOMENT_POST_COMMENT,
  CREATE_MOMENT_SUB_COMMENT,
  GET_MOMENT_POST_AND_COMMENTS_DATA,
  type PostAndComments,
} from "@/api/graphql/documents/posts";
import { isOutcomeUnknown, isRefusal } from "@/api/outcome";
import { refreshPostAndComments } from "@/features/community/comments/commentState";
import { mutateCommunity, queryCommunity } from "@/features/community/service/requests";
import { userVar } from "@/state/user/session";

export interface NewComment {
  postId: string;
  /** The comment to reply to. Absent for a comment on the post. */
  mainCommentId?: string;
  content: string;
}

type Comments = PostAndComments["listMainComments"] | undefined;

const sendComment = ({ postId, mainCommentId: commentId, content }: NewComment) =>
  commentId
    ? mutateCommunity(CREATE_MOMENT_SUB_COMMENT, { createSubCommentArgs: { content, commentId } })
    : mutateCommunity(CREATE_MOMENT_POST_COMMENT, { createPostCommentArgs: { content, postId } });

/** Returns the ids of the user's comments with the same text in the same place. */
function findEqualCommentIds({ mainCommentId, content }: NewComment, comments: Comments): string[] {
  const siblings = mainCommentId ? comments?.find(({ id }) => id === mainCommentId)?.listSubComments : comments;
  return (siblings ?? [])
    .filter(
      (comment) =>
        comment.uploader !== null && comment.uploader.userId === userVar()?.id && comment.content === content,
    )
    .map(({ id }) => id);
}

/** For each comment whose answer was lost: the ids of the equal comments that already existed. */
const unconfirmedComments = new Map<string, readonly string[]>();

async function hasArrived(comment: NewComment, existingIds: readonly string[]): Promise<boolean> {
  const { postId } = comment;
  const variables = { getPostArgs: { postId }, listCommentsArgs: { targetId: postId } };
  const answer = await queryCommunity(GET_MOMENT_POST_AND_COMMENTS_DATA, variables).catch(() => undefined);
  return findEqualCommentIds(comment, answer?.listMainComments).some((id) => !existingIds.includes(id));
}

/**
 * Returns whether the server has the comment. If the answer was lost, looks for it in the post's comments, and looks
 * again before a retry, because the server does not detect duplicates.
 */
export async function createComment(comment: NewComment, shown: Comments): Promise<boolean> {
  const key = JSON.stringify([userVar()?.id, comment]);
  const isRetry = unconfirmedComments.has(key);
  const existingIds = unconfirmedComments.get(key) ?? findEqualCommentIds(comment, shown);

  async function sendUnlessArrived() {
    if (isRetry && (await hasArrived(comment, existingIds))) return true;
    try {
      return Boolean(await sendComment(comment));
    } catch (error) {
      // The post may have been deleted.
      if (isRefusal(error)) refreshPostAndComments(true);
      if (!isOutcomeUnknown(error)) return false;
      unconfirmedComments.set(key, existingIds);
      return hasArrived(comment, existingIds);
    }
  }

  const isCreated = await sendUnlessArrived();
  if (isCreated) unconfirmedComments.delete(key);
  return isCreated;
}
