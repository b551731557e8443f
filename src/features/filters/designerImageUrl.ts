import type { DesignerDto } from "@/api/protocol/records/catalogue";
import { thumbnailImageUrlToImageDto } from "@/ui/format/image";

/** The address of a brand's small picture; empty when it has none. */
export function designerImageUrl({ icon }: DesignerDto): string {
  return thumbnailImageUrlToImageDto(icon);
}
