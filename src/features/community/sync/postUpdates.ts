import { makeVar } from "@apollo/client/cache";
import type { MomentPost } from "@/api/graphql/documents/posts";

export const momentUpdateAction = {
  FOLLOW: "FOLLOW",
  COMMENT: "COMMENT",
  DETAIL: "DETAIL",
  DELETE: "DELETE",
  EDIT: "EDIT",
} as const;

/** What changes of a post while it is shown. */
export type PostChange = Partial<
  Pick<MomentPost, "isReactioned" | "reactionCount" | "commentCount" | "representComment">
>;

export interface PostUpdate {
  targetId: string | null;
  action: keyof typeof momentUpdateAction | null;
  actionParam: PostChange | null;
}

/** Every screen has its own copy of a post. What happens to one is announced here; the last message stays. */
export const momentUpdateItemInfoVar = makeVar<PostUpdate>({ targetId: null, action: null, actionParam: null });

export function announcePostGone(targetId: string) {
  momentUpdateItemInfoVar({ targetId, action: momentUpdateAction.DELETE, actionParam: null });
}

/** Hears every message from now on, even two that come before anything is drawn. Returns what ends it. */
export function onPostUpdate(hear: (update: PostUpdate) => void): () => void {
  let stop = momentUpdateItemInfoVar.onNextChange(function listener(update) {
    stop = momentUpdateItemInfoVar.onNextChange(listener);
    hear(update);
  });
  return () => stop();
}

export function updatedPost<Post extends { id: string }>(post: Post, { targetId, actionParam }: PostUpdate): Post {
  return post.id === targetId && actionParam ? { ...post, ...actionParam } : post;
}

/** The very same list when the message does not concern it. */
export function updatedPosts<Post extends { id: string }>(posts: Post[], update: PostUpdate): Post[] {
  if (!posts.some(({ id }) => id === update.targetId)) return posts;
  if (update.action === momentUpdateAction.DELETE) return posts.filter(({ id }) => id !== update.targetId);
  return posts.map((post) => updatedPost(post, update));
}
