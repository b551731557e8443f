import { makeVar } from "@apollo/client/cache";
import type { WornItemGroup } from "@/state/writing/postDraft";

type Designers = readonly { id: string; name?: string | null }[] | null;

/** What a review needs to know of the item that was bought. */
export interface ReviewedItem {
  id: string;
  name: string;
  subName?: string | null;
  thumbnailImage?: { url?: string | null } | null;
  category?: { id: string } | null;
  designers?: Designers;
  product?: { name?: string | null; designers?: Designers } | null;
}

interface ReviewPost {
  /** Of the review that is being edited. */
  postId?: string;
  item?: ReviewedItem;
  itemModels: readonly WornItemGroup[];
  content?: string;
}

/** The review that the form is to show. Whoever opens the form fills it first. */
export const reviewPostVar = makeVar<ReviewPost>({ itemModels: [] });

const update = (change: Partial<ReviewPost>) => void reviewPostVar({ ...reviewPostVar(), ...change });

export const updateItemReviewPostVar = (item: ReviewedItem) => update({ item });
export const updateItemFeildReviewPostVar = (review: Required<ReviewPost>) => update(review);
export const updatePostIdReviewPostVar = (postId: string) => update({ postId });
export const initializeReviewPostIdVar = () => update({ postId: undefined });
export const initializeReviewPostVar = () => update({ item: undefined, content: undefined, itemModels: [] });
