/*
 * Supplies the colors and the reusable goods from which the consignment pictures are composed.
 * Most goods wrap their shapes in Piece, which moves and scales a local grid and adds the shadow
 * on the ground; Arch and Seal place themselves. Every component returns SVG elements without an
 * Svg root, so it has to be rendered inside one. Shading is black or white at low opacity over the
 * base color, which lets one drawing work for any leather.
 */
import type { PropsWithChildren } from "react";
import { Circle, Ellipse, G, Path, Rect } from "react-native-svg";

/** Parts of the consignment pictures. Each is drawn on the lower edge of a grid of 100 by 100. */

export const INK = "#2B2623";
export const GOLD = "#C09752";
export const CREAM = "#F7F0E6";
export const SAND = "#E1D5C7";

export const leathers = {
  tan: "#B9733F",
  black: "#2F2B2B",
  wine: "#7A2E35",
  ivory: "#EADFCB",
  olive: "#59624A",
  blue: "#5B7189",
};

export interface PieceProps {
  /** `x` and `y` are the center of the lower edge, `size` is the width and height. */
  x: number;
  /**
   * Larger values are lower in the picture, as usual in SVG. Give the `y` of the surface on which
   * the piece stands.
   */
  y: number;
  /**
   * This is the size of the whole grid, not of the visible shape: the body of a phone fills only
   * half of the width.
   */
  size: number;
  /**
   * When it is left out, each piece falls back to a default of its own.
   */
  color?: string;
}

/**
 * Props written after the spread win, so a piece can soften the shade with its own opacity, as
 * Watch and GiftBox do.
 */
const shade = { fill: "#000", opacity: 0.16 };
const shine = { fill: "#fff", opacity: 0.14 };
/**
 * The fill of none keeps closed seams from being painted over the leather.
 */
const stitch = { stroke: "#fff", strokeOpacity: 0.4, strokeWidth: 0.5, strokeDasharray: "1.4 1.2", fill: "none" };
const METAL = "#DDB96F";

/**
 * Puts the point (50, 100) of the grid on (x, y). For x 40, y 76 and size 50, the group moves by
 * (15, 26) and scales by 0.5, so that point lands on 15 + 25 = 40 and 26 + 50 = 76. The shadow
 * reaches 2.6 grid units below `y`, and the children cover its upper part.
 */
function Piece({ x, y, size, children }: PropsWithChildren<PieceProps>) {
  return (
    <G transform={`translate(${x - size / 2} ${y - size}) scale(${size / 100})`}>
      <Ellipse cx={50} cy={100} rx={44} ry={2.6} {...shade} />
      {children}
    </G>
  );
}

/**
 * The handles come before the body, which hides their lower ends. Then follow the side shade, the
 * flap with its seams, and the metal parts on top. `color` is taken out of the props because only
 * the shapes here use it; the rest goes to Piece.
 */
export function TopHandleBag({ color = leathers.tan, ...position }: PieceProps) {
  return (
    <Piece {...position}>
      <Path d="M34 42C33 10 67 10 66 42" stroke={color} strokeWidth={4} fill="none" />
      <Path d="M35 42C34 12 66 12 65 42" stroke="#000" strokeOpacity={0.2} strokeWidth={1.6} fill="none" />
      <Path d="M17 40h66l9 56q.6 4-4 4H12q-4.6 0-4-4z" fill={color} />
      <Path d="M76 40h7l9 56q.6 4-4 4h-7z" {...shade} />
      <Path d="M14 60h72l.5 4h-73z" {...shade} />
      <Path d="M17 40h66l3.2 20q0 1.5-2 1.500H16q-2.2 0-2-1.500z" fill={color} />
      <Path d="M17 40h66l3.2 20H14z" {...shine} />
      <Path d="M19 42.500h62l2.6 16.500H16.400zM15.5 67l-4.4 30h77.800l-4.4-30" {...stitch} />
      <Path d="M15 51h70l.6 4.500H14.400z" {...shade} />
      <Rect x={43} y={50} width={14} height={6.5} rx={1} fill={METAL} />
      <Circle cx={50} cy={53.2} r={1.8} fill="#9C7636" />
      <Path d="M48 60v-2.500a2 2 0 0 1 4 0V60" stroke={METAL} strokeWidth={0.9} fill="none" />
      <Rect x={47} y={60} width={6} height={5.5} rx={0.8} fill={METAL} />
      <Path d="M31.5 38.500h5v3h-5zM63.5 38.500h5v3h-5z" fill={METAL} />
    </Piece>
  );
}

/**
 * The quilting is one path of diagonals in both directions. Their ends are computed for this body,
 * from x 8 to 92 and y 46 to 99. Nothing clips them, so another body size needs new end points.
 */
export function QuiltedBag({ color = leathers.black, ...position }: PieceProps) {
  return (
    <Piece {...position}>
      <Path d="M25 48C22 4 78 4 75 48" stroke={METAL} strokeWidth={2.2} strokeDasharray="2.6 1" fill="none" />
      <Rect x={7} y={46} width={86} height={54} rx={7} fill={color} />
      <Path d="M7 76q0 9 10 9h66q10 0 10-9v17q0 7-7 7H14q-7 0-7-7z" {...shade} />
      <Path d="M14 46h72q7 0 7 7v20q0 9-10 9H17q-10 0-10-9V53q0-7 7-7z" {...shine} />
      <Path
        d="M8 64l18-18M8 82l36-36M12 96l50-50M27 99l53-53M45 99l47-47M63 99l29-29M81 99l11-11M92 64L74 46M92 82L56 46M88 96L38 46M73 99L20 46M55 99L8 52M37 99L8 70M19 99L8 88"
        stroke="#000"
        strokeOpacity={0.25}
        strokeWidth={0.8}
      />
      <Circle cx={50} cy={78} r={5.5} fill={METAL} />
      <Rect x={46.5} y={76.8} width={7} height={2.4} rx={1.2} fill="#9C7636" />
    </Piece>
  );
}

/**
 * The hour marks are a dashed circle. Its circumference is 2 × π × 14.3, about 89.8, and a dash
 * with its gap takes 0.8 + 6.69 = 7.49, which gives 12 marks. A new radius needs a new gap, or the
 * marks will no longer close evenly.
 */
export function Watch({ color = leathers.olive, ...position }: PieceProps) {
  return (
    <Piece {...position}>
      <Rect x={20} y={30} width={60} height={70} rx={14} fill={SAND} />
      <Path d="M68 30q12 1 12 14v42q0 13-12 14z" {...shade} opacity={0.07} />
      <Rect x={38} y={28} width={24} height={72} rx={3} fill={color} />
      <Path d="M40.5 29v70M59.5 29v70" {...stitch} />
      <Rect x={69} y={61} width={5} height={6} rx={1} fill={METAL} />
      <Circle cx={50} cy={64} r={21} fill={METAL} />
      <Circle cx={50} cy={64} r={17.5} fill="#FFFDF8" />
      <Circle cx={50} cy={64} r={14.3} stroke={GOLD} strokeWidth={2.6} strokeDasharray="0.8 6.69" fill="none" />
      <Path d="M43 59l7 5 9-7" stroke={INK} strokeWidth={1.4} strokeLinecap="round" fill="none" />
    </Piece>
  );
}

/**
 * The lid is drawn after the box and ends at y 64, just where the thin shadow below it begins. The
 * ribbon crosses both, and the bow rises above the lid.
 */
export function GiftBox({ color = CREAM, ...position }: PieceProps) {
  return (
    <Piece {...position}>
      <Rect x={10} y={58} width={80} height={42} fill={color} />
      <Rect x={10} y={58} width={80} height={42} {...shade} opacity={0.06} />
      <Rect x={10} y={64} width={80} height={3} {...shade} opacity={0.1} />
      <Rect x={7} y={50} width={86} height={14} rx={1.5} fill={color} />
      <Rect x={46.5} y={50} width={7} height={50} fill={GOLD} />
      <Path d="M50 50C30 50 28 35 37 36s13 14 13 14 4-13 13-14 7 14-13 14z" stroke={GOLD} strokeWidth={3} fill="none" />
    </Piece>
  );
}

/** Children are drawn on the phone's screen: x from 28 to 72, y from 10 to 94. */
export function Phone({ children, ...position }: PropsWithChildren<PieceProps>) {
  // The default screen appears only when the children are null or undefined. Children use the grid
  // of the phone, so a nested piece is scaled twice: the bag of size 32 in a phone of size 78 ends
  // up about 25 wide.
  return (
    <Piece {...position}>
      <Rect x={25} y={2} width={50} height={98} rx={8} fill={INK} />
      <Rect x={27.5} y={4.5} width={45} height={93} rx={6} fill="#fff" />
      <Rect x={43} y={7} width={14} height={3} rx={1.5} fill={INK} />
      {children ?? (
        <>
          <Rect x={31} y={14} width={38} height={42} rx={2} fill={CREAM} />
          <TopHandleBag x={50} y={50} size={32} />
          <Path d="M32 63h26M32 70h16" stroke={SAND} strokeWidth={3} strokeLinecap="round" />
          <Rect x={31} y={82} width={38} height={10} rx={2} fill={INK} />
        </>
      )}
    </Piece>
  );
}

/**
 * Unlike the goods, an arch takes a width and a height in the units of the picture and casts no
 * shadow. `x` is its center and `y` its base.
 */
export function Arch({
  x,
  y,
  width,
  height,
  color,
}: {
  x: number;
  y: number;
  width: number;
  height: number;
  color: string;
}) {
  // The top is a half circle, so the straight sides are the height minus the radius. For width 60
  // and height 76 the radius is 30 and the sides are 46. The height must be at least the radius,
  // or the sides would run downward from the base.
  const radius = width / 2;
  return <Path d={`M${x - radius} ${y}v${radius - height}a${radius} ${radius} 0 0 1 ${width} 0V${y}z`} fill={color} />;
}

/** A gold disc with a check mark. */
export function Seal({ x, y, size }: PieceProps) {
  // Here `x` and `y` are the center of the disc, not of its lower edge. The disc is 24 units wide
  // before scaling, so a size of 34 gives a radius of 17.
  return (
    <G transform={`translate(${x} ${y}) scale(${size / 24})`}>
      <Circle r={12} fill={GOLD} />
      <Circle r={9.8} stroke="#fff" strokeOpacity={0.5} strokeWidth={0.6} fill="none" />
      <Path
        d="M-5 0l3.5 3.600L5-3.6"
        stroke="#fff"
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
        fill="none"
      />
    </G>
  );
}
