import type { DesignerDto } from "@/api/protocol/records/catalogue";
import { thumbnailImageUrlToImageDto } from "@/ui/format/image";

/** The URL of a brand's icon, or an empty string. */
export function designerImageUrl({ icon }: DesignerDto): string {
  return thumbnailImageUrlToImageDto(icon);
}
