/*
 * Draws attendance stamps, a notification switch and lucky draw pictures as SVG components. The
 * stars come from `sparkle`, which returns path data, and the two lucky draw pictures share
 * `Present` with different colors. The stamps have a fixed size and an `aria-label`, while the
 * remaining pictures are hidden from screen readers.
 */
import { Platform } from "react-native";
import Svg, { Circle, G, Path, Rect, Text } from "react-native-svg";

const INK = "#222225";
const GOLD = "#D9AE5B";
const PALE_GOLD = "#F6E7C3";
const WINE = "#B3263A";
const IVORY = "#F7F0E6";

/**
 * `as const` keeps the type of both values at the literal "round". As plain strings they would not
 * fit the SVG props they are spread into.
 */
const round = { strokeLinecap: "round", strokeLinejoin: "round" } as const;

/**
 * Returns a star with four points: it starts at the top and curves to the right, bottom, left and
 * back to the top. For example, `sparkle(60, 2, 8)` visits (60, -6), (68, 2), (60, 10) and (52,
 * 2). Each result begins with an absolute M and ends with z, so several can be joined with + in
 * one `d`.
 */
function sparkle(x: number, y: number, reach: number) {
  // The control point is the center itself, which pulls the sides inward and makes the points
  // sharp.
  const ray = (dx: number, dy: number) => `Q${x} ${y} ${x + dx * reach} ${y + dy * reach}`;
  return `M${x} ${y - reach}${ray(1, 0)}${ray(0, 1)}${ray(-1, 0)}${ray(0, -1)}z`;
}

/** The stamp for a day with attendance. */
export function ImgAttendanceComplete() {
  // Dashes of 1 with round caps and gaps of 4 turn the inner ring into a row of dots.
  return (
    <Svg width={68} height={68} viewBox="0 0 68 68" fill="none" role="img" aria-label="출석 완료">
      <Circle cx={34} cy={34} r={33} fill={WINE} />
      <Circle cx={34} cy={34} r={28} stroke={PALE_GOLD} strokeDasharray="1 4" strokeWidth={1.5} {...round} />
      <Path d="M22.500 35l8 8 15-16.500" stroke="#fff" strokeWidth={4} {...round} />
    </Svg>
  );
}

/** The placeholder for a future stamp. */
export function ImgAttendanceDay({ day }: { day: number }) {
  return (
    <Svg width={68} height={68} viewBox="0 0 68 68" fill="none" role="img" aria-label={`${day}일차 출석 전`}>
      <Circle cx={34} cy={34} r={32} fill={IVORY} stroke="#CEB9A3" strokeWidth={1.5} strokeDasharray="4 4" />
      <Text x={34} y={39.5} fill="#9A8266" fontFamily="Pretendard-Bold" fontSize={15} textAnchor="middle">
        {`${day}일차`}
      </Text>
    </Svg>
  );
}

/** The stamp for the third day: a coin. */
export function ImgAttendanceReward() {
  // The viewBox starts at -6, which keeps the coin centered at (34, 34) like the other stamps and
  // adds room above. The larger sparkle needs it: its top is at 2 - 8 = -6.
  return (
    <Svg width={68} height={74} viewBox="0 -6 68 74" fill="none" role="img" aria-label="3일 출석 완료">
      <Circle cx={34} cy={34} r={33} fill={GOLD} />
      <Circle cx={34} cy={34} r={26.5} fill="#E8C57C" stroke={PALE_GOLD} strokeWidth={1.5} />
      <Path d="M28 47V22h8a8 8 0 0 1 0 16h-8" stroke="#fff" strokeWidth={4.5} {...round} />
      <Path d={sparkle(60, 2, 8) + sparkle(7, 2, 5)} fill={WINE} />
    </Svg>
  );
}

/** The notification switch in the phone's settings, in the style of Android or iOS. */
export function ImgRequestNotification() {
  // Platforms other than Android, web included, get the iOS look. The knob is centered at x 187
  // for both, because the track ends at 154 + 46 = 200 and its end has a radius of 13.
  const isAndroid = Platform.OS === "android";
  return (
    <Svg width={234} height={120} viewBox="0 0 234 120" fill="none" aria-hidden>
      <Rect width={234} height={120} rx={8} fill={IVORY} />
      <Rect x={20} y={33} width={194} height={54} rx={isAndroid ? 27 : 12} fill="#fff" />
      <Path
        d="M38 66h20l-2.500-4v-5a7.500 7.500 0 0 0-15 0v5zM45.500 70h5"
        fill={PALE_GOLD}
        stroke={INK}
        strokeWidth={1.6}
        {...round}
      />
      <Text x={68} y={65} fill={INK} fontFamily="Pretendard-SemiBold" fontSize={14}>
        알림 허용
      </Text>
      <Rect x={154} y={47} width={46} height={26} rx={13} fill={isAndroid ? "#1882FF" : "#2EBD70"} />
      <Circle cx={187} cy={60} r={isAndroid ? 9 : 11} fill="#fff" />
      <Path d={sparkle(208, 22, 9) + sparkle(192, 16, 4) + sparkle(24, 101, 6)} fill={GOLD} />
    </Svg>
  );
}

/**
 * Uses coordinates of a 100 by 100 viewBox, centered on x 50, so the caller's Svg must have that
 * grid. The ribbon is painted after the box and lid to run across both.
 */
function Present({ box, lid, ribbon }: { box: string; lid: string; ribbon: string }) {
  return (
    <G>
      <Path d="M32 50h36v27H32z" fill={box} />
      <Path d="M28.500 41h43v10h-43z" fill={lid} />
      <Path d="M46.500 41h7v36h-7z" fill={ribbon} />
      <Path
        d="M50 40c-14 1-17-5-14-9s11-1 14 9c3-10 11-13 14-9s0 10-14 9z"
        stroke={ribbon}
        strokeWidth={2.6}
        {...round}
      />
    </G>
  );
}

/** Replaces the missing picture of a lucky draw. */
export function ImgLuckydrawPlaceholder240({ width }: { width: number }) {
  return (
    <Svg width={width} height={width} viewBox="0 0 100 100" fill="none" aria-hidden>
      <Rect width={100} height={100} fill={IVORY} />
      <Circle cx={50} cy={54} r={35} fill={PALE_GOLD} />
      <Present box={WINE} lid="#CB3A4E" ribbon={GOLD} />
      <Path d={sparkle(81, 22, 7) + sparkle(16, 68, 5) + sparkle(25, 20, 3.5)} fill={GOLD} />
      <Path d="M12 38l4 2M84 62l4-3M60 11l2 4M78 86l3 3M26 88l-3 3" stroke={WINE} strokeWidth={1.8} {...round} />
    </Svg>
  );
}

/** The dark background for the announcement of a lucky draw. */
export function ImgLuckydrawComingSoon({ width }: { width: number }) {
  return (
    <Svg width={width} height={width} viewBox="0 0 100 100" fill="none" aria-hidden>
      <Rect width={100} height={100} fill="#2A2230" />
      <Present box="#382D40" lid="#40344A" ribbon="#4D4057" />
      <Path d={sparkle(82, 18, 6) + sparkle(15, 78, 4.5) + sparkle(20, 20, 2.5) + sparkle(86, 84, 2.5)} fill={GOLD} />
    </Svg>
  );
}
