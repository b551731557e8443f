import Svg, { Circle, Path } from "react-native-svg";

interface IllustrationProps {
  width?: number;
  height?: number;
  /** The disc behind the drawing. */
  ground?: string;
  accent?: string;
}

/** Paths on a square of 96 by 96: what is filled with the accent, and the lines over it. */
interface Drawing {
  fill: string;
  line: string;
}

function Illustration({
  drawing,
  width = 96,
  height = width,
  ground = "#F7F0E6",
  accent = "#E1D5C7",
}: IllustrationProps & { drawing: Drawing }) {
  return (
    <Svg width={width} height={height} viewBox="0 0 96 96" fill="none" aria-hidden>
      <Circle cx={48} cy={48} r={46} fill={ground} />
      <Path d={drawing.fill} fill={accent} />
      <Path d={drawing.line} stroke="#222225" strokeWidth={2} strokeLinecap="round" strokeLinejoin="round" />
    </Svg>
  );
}

function createIllustration(drawing: Drawing) {
  return (props: IllustrationProps) => <Illustration drawing={drawing} {...props} />;
}

const bag = "M26 42h44l4 30H22z";
const parcel = "M24 36l24-11 24 11v27L48 74 24 63z";
const card = "M22 32h52v34H22z";
const page = "M30 22h28l10 10v42H30z";
const shield = "M48 20l24 8v17c0 15-10 25-24 31-14-6-24-16-24-31V28z";

export const ImgHandbag = createIllustration({
  fill: bag,
  line: `${bag}M36 42v-6a12 12 0 0 1 24 0v6M26 42c4 12 14 15 22 15s18-3 22-15M45 54h6v7h-6z`,
});
export const ImgWatch = createIllustration({
  fill: "M48 32a16 16 0 1 0 0 32 16 16 0 0 0 0-32z",
  line: "M48 32a16 16 0 1 0 0 32 16 16 0 0 0 0-32zM39 34l2-14h14l2 14M39 62l2 14h14l2-14M48 40v8l5 4M64 46h3v4h-3",
});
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
export const ImgGift = createIllustration({
  fill: "M27 46h42v28H27z",
  line: "M27 46h42v28H27zM23 36h50v10H23zM48 36v38M48 36s-16 0-17-9c0-7 11-8 17 9zM48 36s16 0 17-9c0-7-11-8-17 9z",
});
export const ImgPhotograph = createIllustration({
  fill: "M48 41a12 12 0 1 0 0 24 12 12 0 0 0 0-24z",
  line: "M20 33h15l5-8h16l5 8h15v38H20zM48 41a12 12 0 1 0 0 24 12 12 0 0 0 0-24zM66 41h2",
});
export const ImgConversation = createIllustration({
  fill: "M20 26h40v27H38l-9 9v-9h-9z",
  line: "M20 26h40v27H38l-9 9v-9h-9zM67 38h9v26h-8v8l-8-8H44M30 36h20M30 43h13",
});
export const ImgDocument = createIllustration({ fill: page, line: `${page}M58 22v10h10M38 42h20M38 51h20M38 60h12` });
export const ImgAlarm = createIllustration({
  fill: "M48 24c-11 0-18 8-18 18v13l-6 10h48l-6-10V42c0-10-7-18-18-18z",
  line: "M48 24c-11 0-18 8-18 18v13l-6 10h48l-6-10V42c0-10-7-18-18-18zM42 71c1 4 11 4 12 0M48 24v-4",
});
export const ImgCalendar = createIllustration({
  fill: "M24 30h48v12H24z",
  line: "M24 30h48v42H24zM24 42h48M36 24v11M60 24v11M36 57l8 7 15-14",
});
export const ImgGrowth = createIllustration({
  fill: "M26 56h10v16H26zM43 46h10v26H43zM60 34h10v38H60z",
  line: "M26 56h10v16H26zM43 46h10v26H43zM60 34h10v38H60zM24 44l16-12 9 5 17-15M58 21h9v9",
});
export const ImgClosedShop = createIllustration({
  fill: "M24 28h48l4 14H20z",
  line: "M24 28h48l4 14H20zM26 42v30h44V42M32 28l-2 14M48 28v14M64 28l2 14M40 72V54h16v18",
});
export const ImgLucky = createIllustration({
  fill: "M48 22l7 15 17 2-12 12 3 17-15-8-15 8 3-17-12-12 17-2z",
  line: "M48 22l7 15 17 2-12 12 3 17-15-8-15 8 3-17-12-12 17-2zM22 24l4 5M74 24l-4 5M20 64l5-2M76 64l-5-2",
});
