/*
 * Turns pairs of path strings into illustration components. `createIllustration` binds a `Drawing`
 * and returns a component that forwards its props to `Illustration`, which paints the disc, the
 * accent area and the outline in that order. Nothing is computed from the paths, so both strings
 * of a drawing must agree on their coordinates.
 */
import Svg, { Circle, Path } from "react-native-svg";

interface IllustrationProps {
  width?: number;
  height?: number;
  /** Color of the disc behind the drawing. */
  background?: string;
  accent?: string;
}

/** SVG paths on a grid of 96 by 96. `fill` has the accent color, and `line` is drawn over it. */
interface Drawing {
  fill: string;
  line: string;
}

/**
 * Defaults are resolved from left to right, so `height` can follow `width`: a width of 48 alone
 * gives 48 by 48. A height alone leaves the width at 96.
 */
function Illustration({
  drawing,
  width = 96,
  height = width,
  background = "#F7F0E6",
  accent = "#E1D5C7",
}: IllustrationProps & { drawing: Drawing }) {
  return (
    <Svg width={width} height={height} viewBox="0 0 96 96" fill="none" aria-hidden>
      <Circle cx={48} cy={48} r={46} fill={background} />
      <Path d={drawing.fill} fill={accent} />
      <Path d={drawing.line} stroke="#222225" strokeWidth={2} strokeLinecap="round" strokeLinejoin="round" />
    </Svg>
  );
}

/**
 * Call this at module level. A call during render would create a new component type each time, and
 * React would remount the drawing.
 */
function createIllustration(drawing: Drawing) {
  return (props: IllustrationProps) => <Illustration drawing={drawing} {...props} />;
}

/**
 * These outlines start with an absolute M and end with z, so details can be appended to them as
 * further subpaths.
 */
const bag = "M26 42h44l4 30H22z";
const parcel = "M24 36l24-11 24 11v27L48 74 24 63z";
const card = "M22 32h52v34H22z";
const shield = "M48 20l24 8v17c0 15-10 25-24 31-14-6-24-16-24-31V28z";

export const ImgHandbag = createIllustration({
  fill: bag,
  line: `${bag}M36 42v-6a12 12 0 0 1 24 0v6M26 42c4 12 14 15 22 15s18-3 22-15M45 54h6v7h-6z`,
});
/**
 * The accent covers only the left face of the parcel, from x 24 to the front edge at x 48.
 */
export const ImgParcel = createIllustration({
  fill: "M24 36l24 11v27L24 63z",
  line: `${parcel}M24 36l24 11 24-11M48 47v27M36 30.5l24 11v9`,
});
export const ImgInspection = createIllustration({
  fill: "M44 26a17 17 0 1 0 0 34 17 17 0 0 0 0-34z",
  line: "M44 26a17 17 0 1 0 0 34 17 17 0 0 0 0-34zM56.5 55.5L71 70M36.5 43l5.5 5.5 10-11",
});
export const ImgGuarantee = createIllustration({ fill: shield, line: `${shield}M37 47l8 8 15-16` });
export const ImgPayment = createIllustration({ fill: "M22 40h52v8H22z", line: `${card}M22 40h52M22 48h52M30 58h12` });
export const ImgCoins = createIllustration({
  fill: "M22 56v10c0 4 8 7 18 7s18-3 18-7V56",
  line: "M40 49c10 0 18 3 18 7s-8 7-18 7-18-3-18-7 8-7 18-7zM22 56v10c0 4 8 7 18 7s18-3 18-7V56M60 24a13 13 0 1 0 0 26 13 13 0 0 0 0-26zM54.5 33l2.5 8 3-8 3 8 2.5-8",
});
export const ImgConversation = createIllustration({
  fill: "M20 26h40v27H38l-9 9v-9h-9z",
  line: "M20 26h40v27H38l-9 9v-9h-9zM67 38h9v26h-8v8l-8-8H44M30 36h20M30 43h13",
});
export const ImgLucky = createIllustration({
  fill: "M48 22l7 15 17 2-12 12 3 17-15-8-15 8 3-17-12-12 17-2z",
  line: "M48 22l7 15 17 2-12 12 3 17-15-8-15 8 3-17-12-12 17-2zM22 24l4 5M74 24l-4 5M20 64l5-2M76 64l-5-2",
});
