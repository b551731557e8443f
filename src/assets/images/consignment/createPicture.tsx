import type { ComponentType, ReactNode } from "react";
import Svg from "react-native-svg";

export type Picture = ComponentType<{ width?: number; height?: number }>;

/** Creates a picture component. At another aspect ratio, the drawing is cropped to fill the frame. */
export function createPicture(ownWidth: number, ownHeight: number, drawing: ReactNode): Picture {
  return ({ width = ownWidth, height = (width * ownHeight) / ownWidth }) => (
    <Svg
      width={width}
      height={height}
      viewBox={`0 0 ${ownWidth} ${ownHeight}`}
      preserveAspectRatio="xMidYMax slice"
      aria-hidden
    >
      {drawing}
    </Svg>
  );
}
