import Svg, { Path } from "react-native-svg";

export interface IconProps {
  width?: number;
  height?: number;
  color?: string;
  /** Added to the drawing's own line weight. */
  strokeWidth?: number;
}

/** Paths lie on a square of 24 by 24 unless `viewBox` says otherwise. */
export interface Drawing {
  line?: string;
  solid?: string;
  /** Lines over the solid part, in `markColor`. */
  mark?: string;
  markColor?: string;
  color?: string;
  weight?: number;
  width?: number;
  height?: number;
  viewBox?: string;
}

function Picture({ drawing, ...props }: IconProps & { drawing: Drawing }) {
  const { solid, line, mark, markColor = "#fff", weight = 1.5, viewBox = "0 0 24 24" } = drawing;
  const color = props.color ?? drawing.color ?? "#000";
  const width = props.width ?? drawing.width ?? 24;
  const height = props.height ?? drawing.height ?? width;
  const stroke = {
    strokeWidth: weight + (props.strokeWidth ?? 0),
    strokeLinecap: "round",
    strokeLinejoin: "round",
  } as const;

  return (
    <Svg width={width} height={height} viewBox={viewBox} fill="none" aria-hidden>
      {solid ? <Path d={solid} fill={color} stroke={color} {...stroke} /> : null}
      {line ? <Path d={line} stroke={color} {...stroke} /> : null}
      {mark ? <Path d={mark} stroke={markColor} {...stroke} /> : null}
    </Svg>
  );
}

/** One picture of the app's icon family: round lines of an even weight, drawn at its own size unless told otherwise. */
export function createIcon(drawing: Drawing) {
  return (props: IconProps) => <Picture drawing={drawing} {...props} />;
}
