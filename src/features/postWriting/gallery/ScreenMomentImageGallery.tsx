import { useScreenMomentImageGallery } from "@/features/postWriting/gallery/useScreenMomentImageGallery";
import { FramingGallery } from "@/features/postWriting/pieces/FramingGallery";

/** The first step of a new post, and the way to other photos for one that is being edited. */
export function ScreenMomentImageGallery() {
  return <FramingGallery {...useScreenMomentImageGallery()} />;
}
