import { useState } from "react";
import type { ImageDto } from "@/api/protocol/records/image";
import { ImageWithBackground } from "@/ui/picture/ImageWithBackground";

/** A picture whose height follows from its aspect ratio. It is square until the ratio is known. */
export function RatioImage({ image, width }: { image?: ImageDto; width: number }) {
  const { origin } = image ?? {};
  const declaredRatio = origin?.width && origin.height ? origin.height / origin.width : undefined;
  const [loadedRatio, setLoadedRatio] = useState<number>();

  return (
    <ImageWithBackground
      source={origin?.source ?? ""}
      onLoad={({ source }) => setLoadedRatio(source.height / source.width)}
      style={{ width, height: width * (loadedRatio ?? declaredRatio ?? 1) }}
    />
  );
}
