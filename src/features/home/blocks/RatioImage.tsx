import { useState } from "react";
import type { ImageDto } from "@/api/protocol/records/image";
import { GroundedImage } from "@/ui/picture/GroundedImage";

/** A picture that is as high as its own proportions make it. Until they are known it is a square. */
export function RatioImage({ image, width }: { image?: ImageDto; width: number }) {
  const { origin } = image ?? {};
  const told = origin?.width && origin.height ? origin.height / origin.width : undefined;
  const [seen, setSeen] = useState<number>();

  return (
    <GroundedImage
      source={origin?.source ?? ""}
      onLoad={({ source }) => setSeen(source.height / source.width)}
      style={{ width, height: width * (seen ?? told ?? 1) }}
    />
  );
}
