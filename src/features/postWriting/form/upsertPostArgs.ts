import type { VariablesOf } from "gql.tada";
import type { UPSERT_MOMENT_POST } from "@/api/graphql/documents/posts";
import type { MomentGalleryImage } from "@/state/slices/momentImages";
import type { WornItemGroup } from "@/state/writing/postDraft";

export type PcUpsertPostArgs = VariablesOf<typeof UPSERT_MOMENT_POST>["upsertPostArgs"];

interface Draft {
  postId?: string;
  content: string;
  images: readonly MomentGalleryImage[];
  worn: readonly WornItemGroup[];
}

const toItemModel = ({ categoryId, designersAndLineups }: WornItemGroup) => ({
  categoryId,
  designersAndLineups: designersAndLineups.map(({ designerId, lineupName, lineupId }) => ({
    designerId,
    lineupName,
    ...(lineupId ? { lineupId } : {}),
  })),
});

/** Returns undefined if a photo is not uploaded, because the post would be published without it. */
export function upsertPostArgsOf({ postId, content, images, worn }: Draft): PcUpsertPostArgs | undefined {
  const imageIds = images.flatMap(({ uploadImage }) => uploadImage?.imageId || []);
  if (imageIds.length < images.length) return undefined;
  return {
    imageIds,
    content,
    ...(worn.length > 0 && { itemModels: worn.map(toItemModel) }),
    ...(postId ? { postId } : {}),
  };
}
