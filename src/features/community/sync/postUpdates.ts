import { makeVar } from "@apollo/client/cache";
import type { MomentPost } from "@/api/graphql/documents/posts";

export const momentUpdateAction = {
  FOLLOW: "FOLLOW",
  COMMENT: "COMMENT",
  DETAIL: "DETAIL",
  DELETE: "DELETE",
  EDIT: "EDIT",
} as const;

/** The fields of a post that can change while it is shown. */
export type PostChange = Partial<
  Pick<MomentPost, "isReactioned" | "reactionCount" | "commentCount" | "representComment">
>;

export interface PostUpdate {
  targetId: string | null;
  action: keyof typeof momentUpdateAction | null;
  actionParam: PostChange | null;
}

/** The latest change to any post. Every screen has its own copy of a post and applies the change to it. */
export const momentUpdateItemInfoVar = makeVar<PostUpdate>({ targetId: null, action: null, actionParam: null });

export function announcePostRemoved(targetId: string) {
  momentUpdateItemInfoVar({ targetId, action: momentUpdateAction.DELETE, actionParam: null });
}

/** Reports every update, also several before the next render. Returns a function that unsubscribes. */
export function subscribeToPostUpdates(onUpdate: (update: PostUpdate) => void): () => void {
  let stop = momentUpdateItemInfoVar.onNextChange(function listener(update) {
    stop = momentUpdateItemInfoVar.onNextChange(listener);
    onUpdate(update);
  });
  return () => stop();
}

export function applyUpdate<Post extends { id: string }>(post: Post, { targetId, actionParam }: PostUpdate): Post {
  return post.id === targetId && actionParam ? { ...post, ...actionParam } : post;
}

/** Returns the same array if it does not contain the updated post. */
export function applyUpdateToList<Post extends { id: string }>(posts: Post[], update: PostUpdate): Post[] {
  if (!posts.some(({ id }) => id === update.targetId)) return posts;
  if (update.action === momentUpdateAction.DELETE) return posts.filter(({ id }) => id !== update.targetId);
  return posts.map((post) => applyUpdate(post, update));
}
