/*
 * Draws guide and tip pictures by placing reusable motifs in a scene. `Scene` sets the coordinate
 * box and background, and the motifs position themselves in it through `Motif`, which supplies the
 * line style. Children paint in order, so backdrops come before the figures. Paths without a fill
 * rely on the `fill="none"` of the Svg in `Scene`; elsewhere they could turn black.
 */
import type { ReactNode } from "react";
import Svg, { Circle, G, Path, Rect } from "react-native-svg";
import { colors } from "@/tokens/colors";

const INK = "#222225";
const SKIN = "#F8E9DC";
const { beige, salmon, khaki, butter, white } = colors;

interface PictureProps {
  width: number;
}

/**
 * The point that `x` and `y` stand for depends on the motif: the top of the handle for a bag, but
 * the sole for a shoe. A missing `scale` counts as 1.
 */
interface Position {
  x: number;
  y: number;
  scale?: number;
}

/** Draws its children with lines of the same width at every scale. */
function Motif({ x, y, scale = 1, children }: Position & { children: ReactNode }) {
  // The translation is written before the scale, so `x` and `y` stay in units of the scene. The
  // stroke is divided by the scale because the transform multiplies it again: at 2.6 it is about
  // 0.615, and is drawn as 1.6. The scale must not be 0.
  return (
    <G
      transform={`translate(${x} ${y}) scale(${scale})`}
      stroke={INK}
      strokeWidth={1.6 / scale}
      strokeLinecap="round"
      strokeLinejoin="round"
    >
      {children}
    </G>
  );
}

/** 52 wide and 48 high. `x` and `y` are the top center of the handle. */
function Bag({ fill = salmon.salmon500, ...position }: Position & { fill?: string }) {
  // `fill` is taken out of the props first, so `position` passes just the placement on to `Motif`.
  return (
    <Motif {...position}>
      <Path d="M-12 18v-6a12 12 0 0 1 24 0v6" />
      <Path d="M-22 18h44l4 30h-52z" fill={fill} />
      <Path d="M-22 18c4 12 14 15 22 15s18-3 22-15" />
      <Path d="M-3 30h6v7h-6z" fill={butter.butter500} />
    </Motif>
  );
}

/** 44 wide. `x` and `y` are the center of the sole. */
function Shoe(position: Position) {
  // The shape reaches from y -26 down to the sole at 0, so `y` can be set straight to the height
  // of the ground.
  return (
    <Motif {...position}>
      <Path d="M-20-26c8 2 14 16 24 18l12 2c4 1 6 3 6 6H2c-8 0-10-12-17-13V0h-3c0-12-5-18-2-26z" fill={white} />
    </Motif>
  );
}

/**
 * Measures 48 from strap end to strap end. `x` and `y` are the center of the dial, as its Circle
 * has no center of its own and falls back to 0.
 */
function Watch(position: Position) {
  return (
    <Motif {...position}>
      <Path d="M-6-24h12l2 24-2 24H-6l-2-24z" fill={beige.beige500} />
      <Circle r={12} fill={white} />
      <Path d="M0-6v6l4 3M12-1h2v2h-2" />
    </Motif>
  );
}

/** A person in a coat with a bag, 200 high. `x` and `y` are the top center of the head. */
function Person({ coat = beige.beige500, ...position }: Position & { coat?: string }) {
  // The bag is a sibling of the Motif, not a child, because nested scales would multiply and
  // change its line width. Its place is therefore scaled by hand from (31, 108), at the hand on
  // the right. At x 47, y 7 and scale 0.44 the handle is at (60.64, 54.52), and the bag's scale is
  // 0.352.
  return (
    <>
      <Motif {...position}>
        <Path d="M-14 16C-15-5 15-5 14 16l2 18h-32z" fill="#5A4A42" />
        <Path d="M-4 26h8v14h-8z" fill={SKIN} />
        <Path d="M-10 15c6-1 12-4 14-7 1 3 3 6 6 7 0 19-20 19-20 0z" fill={SKIN} />
        <Path d="M-15 140h12l-2 50h-8zM3 140h12l1 50H8z" fill={white} />
        <Path d="M-13 190h8v8h-16c0-4 8-4 8-8zM8 190h8c0 4 8 4 8 8H8z" fill={INK} />
        <Path d="M-34 102h7v9c-2 4-7 3-7 0zM27 102h7v9c0 3-5 4-7 0z" fill={SKIN} />
        <Path
          d="M-7 36l-15 6c-9 10-13 40-14 62h11l6-34 1 16-9 58h54l-9-58 1-16 6 34h11C35 82 31 52 22 42L7 36z"
          fill={coat}
        />
        <Path d="M-7 36h14L0 62z" fill={white} />
        <Path d="M-7 36l-7 14L0 72l14-22-7-14M-18 84h36M-18 90h36M0 90v54M4 90l4 18" />
      </Motif>
      <Bag
        x={position.x + 31 * (position.scale ?? 1)}
        y={position.y + 108 * (position.scale ?? 1)}
        scale={0.8 * (position.scale ?? 1)}
      />
    </>
  );
}

function Scene({
  width,
  box,
  background,
  children,
}: PictureProps & { box: [number, number]; background: string; children: ReactNode }) {
  // The height follows from the ratio of the box, so the viewBox fills the Svg exactly: a width of
  // 160 with a box of 320 by 240 gives a height of 120.
  const [boxWidth, boxHeight] = box;
  return (
    <Svg
      width={width}
      height={(width * boxHeight) / boxWidth}
      viewBox={`0 0 ${boxWidth} ${boxHeight}`}
      fill="none"
      aria-hidden
    >
      <Rect width={boxWidth} height={boxHeight} rx={2} fill={background} />
      {children}
    </Svg>
  );
}

export function ImgMomentGuide01({ width }: PictureProps) {
  // The corner marks sit in a Motif at the origin just to get its line style, so their coordinates
  // are those of the scene.
  return (
    <Scene width={width} box={[320, 240]} background={beige.beige200}>
      <Path d="M96 240V84a64 64 0 0 1 128 0v156z" fill={beige.beige100} />
      <Path d="M0 214h320v26H0z" fill={beige.beige400} />
      <Person x={156} y={28} />
      <Motif x={0} y={0}>
        <Path d="M66 44V24h20M254 44V24h-20M66 184v20h20M254 184v20h-20" />
      </Motif>
    </Scene>
  );
}

export function ImgMomentGuide02({ width }: PictureProps) {
  return (
    <Scene width={width} box={[320, 240]} background={salmon.salmon200}>
      <Circle cx={160} cy={112} r={88} fill={salmon.salmon100} />
      <Path d="M0 176h320v64H0z" fill={salmon.salmon300} />
      <Bag x={160} y={62} scale={2.6} />
      <Shoe x={52} y={204} scale={1.6} />
      <Watch x={270} y={176} scale={1.3} />
    </Scene>
  );
}

export function ImgMomentGuide03({ width }: PictureProps) {
  // The cards are 44 high, so their middles are at y 74, 130 and 186. The dotted lines end at
  // those heights on the card edge at x 168, and the three items are placed to match. Changing the
  // list of y values means moving the lines and items too. The values also serve as keys and must
  // differ.
  return (
    <Scene width={width} box={[320, 240]} background={khaki.khaki200}>
      <Path d="M0 214h320v26H0z" fill={khaki.khaki300} />
      <Person x={84} y={28} coat={khaki.khaki500} />
      {[52, 108, 164].map((y) => (
        <G key={y}>
          <Rect x={168} y={y} width={128} height={44} rx={4} fill={white} />
          <Path d={`M214 ${y + 17}h44`} stroke={INK} strokeWidth={4} strokeLinecap="round" />
          <Path d={`M214 ${y + 28}h64`} stroke={khaki.khaki400} strokeWidth={4} strokeLinecap="round" />
        </G>
      ))}
      <Watch x={190} y={74} scale={0.65} />
      <Bag x={190} y={116} scale={0.56} />
      <Shoe x={190} y={195} scale={0.66} />
      <Path
        d="M118 128l26-54h24M134 160l14-30h20M110 222l34-36h24"
        stroke={INK}
        strokeDasharray="2 4"
        strokeLinecap="round"
      />
    </Scene>
  );
}

/**
 * Without the annotation the type would be `number[]`, which `box` does not accept.
 */
const SQUARE: [number, number] = [100, 100];

export function ImgUploadTip01({ width }: PictureProps) {
  return (
    <Scene width={width} box={SQUARE} background={beige.beige200}>
      <Bag x={50} y={18} scale={1.3} />
    </Scene>
  );
}

export function ImgUploadTip02({ width }: PictureProps) {
  // At 0.44 the 200 units of the person become 88, so the whole figure fits between y 7 and 95.
  return (
    <Scene width={width} box={SQUARE} background={khaki.khaki200}>
      <Person x={47} y={7} scale={0.44} />
    </Scene>
  );
}

export function ImgUploadTip03({ width }: PictureProps) {
  return (
    <Scene width={width} box={SQUARE} background={salmon.salmon200}>
      <Bag x={36} y={12} scale={0.9} fill={beige.beige500} />
      <Watch x={79} y={44} scale={0.8} />
      <Shoe x={46} y={88} scale={0.9} />
    </Scene>
  );
}

export function ImgUploadTip04({ width }: PictureProps) {
  // A close-up made by placing the person partly outside the box. The head lies above y 0, and the
  // box covers the figure from about 76 to 181 of its own units. The bag's handle is then at about
  // (63, 31).
  return (
    <Scene width={width} box={SQUARE} background={butter.butter200}>
      <Person x={34} y={-72} scale={0.95} coat={khaki.khaki500} />
    </Scene>
  );
}

/**
 * The same component under a second name, so a change to the tip also changes this example.
 */
export const ImgReviewExamplePhoto = ImgUploadTip02;
