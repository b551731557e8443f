import type { DesignerDto } from "@/api/protocol/records/catalogue";

/** The address of a brand's small picture; empty when it has none. */
export function designerImageUrl({ icon }: DesignerDto): string {
  return icon?.resized[0]?.source || icon?.origin?.source || "";
}
