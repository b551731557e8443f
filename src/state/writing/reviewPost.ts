import { makeVar } from "@apollo/client/cache";
import type { WornItemGroup } from "@/state/writing/postDraft";

type Designers = readonly { id: string; name?: string | null }[] | null;

/** The bought item of a review. */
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
  /** Only set when an existing review is edited. */
  postId?: string;
  item?: ReviewedItem;
  itemModels: readonly WornItemGroup[];
  content?: string;
}

/** The initial values of the review form. Set them before you open the form. */
export const reviewPostVar = makeVar<ReviewPost>({ itemModels: [] });

const update = (change: Partial<ReviewPost>) => void reviewPostVar({ ...reviewPostVar(), ...change });

export const updateItemReviewPostVar = (item: ReviewedItem) => update({ item });
export const updateItemFeildReviewPostVar = (review: Required<ReviewPost>) => update(review);
export const updatePostIdReviewPostVar = (postId: string) => update({ postId });
export const initializeReviewPostIdVar = () => update({ postId: undefined });
export const initializeReviewPostVar = () => update({ item: undefined, content: undefined, itemModels: [] });
