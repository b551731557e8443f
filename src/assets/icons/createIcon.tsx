import Svg, { Path } from "react-native-svg";

export interface IconProps {
  width?: number;
  height?: number;
  color?: string;
  /** Added to the drawing's own line weight. */
  strokeWidth?: number;
}

/** SVG paths on a grid of 24 by 24. */
export interface Drawing {
  line?: string;
  solid?: string;
  /** Lines over the solid part, in `markColor`. */
  mark?: string;
  markColor?: string;
  color?: string;
  /** Line width in points on the screen. It does not scale with the icon. */
  weight?: number;
  width?: number;
  height?: number;
}

const GRID = 24;

function Picture({ drawing, ...props }: IconProps & { drawing: Drawing }) {
  const { solid, line, mark, markColor = "#fff", weight = 1.5 } = drawing;
  const color = props.color ?? drawing.color ?? "#000";
  const width = props.width ?? drawing.width ?? 24;
  const height = props.height ?? drawing.height ?? width;
  const stroke = {
    strokeWidth: ((weight + (props.strokeWidth ?? 0)) * GRID) / Math.min(width, height),
    strokeLinecap: "round",
    strokeLinejoin: "round",
  } as const;

  return (
    <Svg width={width} height={height} viewBox={`0 0 ${GRID} ${GRID}`} fill="none" aria-hidden>
      {solid ? <Path d={solid} fill={color} stroke={color} {...stroke} /> : null}
      {line ? <Path d={line} stroke={color} {...stroke} /> : null}
      {mark ? <Path d={mark} stroke={markColor} {...stroke} /> : null}
    </Svg>
  );
}

/** Creates an icon component with round lines. Its props override the size and color of the drawing. */
export function createIcon(drawing: Drawing) {
  return (props: IconProps) => <Picture drawing={drawing} {...props} />;
}
