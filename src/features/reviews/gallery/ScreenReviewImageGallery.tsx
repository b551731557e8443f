import { FramingGallery } from "@/features/postWriting/pieces/FramingGallery";
import { useScreenReviewImageGallery } from "@/features/reviews/gallery/useScreenReviewImageGallery";

/** Picks and frames a review's photographs, and hands them to the form once they are all on the server. */
export function ScreenReviewImageGallery() {
  return <FramingGallery {...useScreenReviewImageGallery()} />;
}
