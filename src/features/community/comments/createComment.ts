import {
  CREATE_MOMENT_POST_COMMENT,
  CREATE_MOMENT_SUB_COMMENT,
  GET_MOMENT_POST_AND_COMMENTS_DATA,
  type PostAndComments,
} from "@/api/graphql/documents/posts";
import { isOutcomeUnknown } from "@/api/outcome";
import { mutateCommunity, queryCommunity } from "@/features/community/service/requests";
import { userVar } from "@/state/person/session";

export interface NewComment {
  postId: string;
  /** The comment that is answered. */
  mainCommentId?: string;
  content: string;
}

type Comments = PostAndComments["listMainComments"] | undefined;

const send = ({ postId, mainCommentId: commentId, content }: NewComment) =>
  commentId
    ? mutateCommunity(CREATE_MOMENT_SUB_COMMENT, { createSubCommentArgs: { content, commentId } })
    : mutateCommunity(CREATE_MOMENT_POST_COMMENT, { createPostCommentArgs: { content, postId } });

function ownCommentsLike({ mainCommentId, content }: NewComment, comments: Comments): string[] {
  const place = mainCommentId ? comments?.find(({ id }) => id === mainCommentId)?.listSubComments : comments;
  return (place ?? [])
    .filter(
      ({ uploader, ...comment }) =>
        uploader !== null && uploader.userId === userVar()?.id && comment.content === content,
    )
    .map(({ id }) => id);
}

/** For comments whose answer was lost: the equal ones that were there before. */
const unanswered = new Map<string, readonly string[]>();

async function hasArrived(comment: NewComment, before: readonly string[]): Promise<boolean> {
  const { postId } = comment;
  const variables = { getPostArgs: { postId }, listCommentsArgs: { targetId: postId } };
  const answer = await queryCommunity(GET_MOMENT_POST_AND_COMMENTS_DATA, variables).catch(() => undefined);
  return ownCommentsLike(comment, answer?.listMainComments).some((id) => !before.includes(id));
}

/**
 * Whether the server has the comment now. When an answer is lost, the post's comments tell, also before the comment is
 * sent again: the server would take it twice.
 */
export async function createComment(comment: NewComment, shown: Comments): Promise<boolean> {
  const key = JSON.stringify([userVar()?.id, comment]);
  const lost = unanswered.get(key);
  const before = lost ?? ownCommentsLike(comment, shown);

  async function deliver() {
    if (lost && (await hasArrived(comment, before))) return true;
    try {
      return Boolean(await send(comment));
    } catch (error) {
      if (!isOutcomeUnknown(error)) return false;
      unanswered.set(key, before);
      return hasArrived(comment, before);
    }
  }

  const isCreated = await deliver();
  if (isCreated) unanswered.delete(key);
  return isCreated;
}
