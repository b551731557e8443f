import { CroppingGallery } from "@/features/postWriting/pieces/CroppingGallery";
import { useScreenReviewImageGallery } from "@/features/reviews/gallery/useScreenReviewImageGallery";

/** Selects and crops a review's photos. Returns to the form after all of them are uploaded. */
export function ScreenReviewImageGallery() {
  return <CroppingGallery {...useScreenReviewImageGallery()} />;
}
