import { useScreenMomentImageGallery } from "@/features/postWriting/gallery/useScreenMomentImageGallery";
import { CroppingGallery } from "@/features/postWriting/pieces/CroppingGallery";

/** The first step of a new post, and the gallery to select other photos for an edited one. */
export function ScreenMomentImageGallery() {
  return <CroppingGallery {...useScreenMomentImageGallery()} />;
}
