/*
 * Draws a phone with a paste bubble and a pressing finger, as one fixed picture that only its
 * width can change. Later shapes cover earlier ones, so the finger must stay last.
 */
import Svg, { Circle, Path, Rect, Text } from "react-native-svg";

const INK = "#222225";

/** Shows how to paste into an empty post with a long press. */
export function ImgOradelGuide({ width = 200 }: { width?: number }) {
  // The factor 0.7 is the ratio 140 to 200 of the view box; a width of 100 gives a height of 70.
  // Changing one without the other would add empty bands. The label is part of the drawing and
  // scales with it.
  return (
    <Svg width={width} height={width * 0.7} viewBox="0 0 200 140" fill="none" aria-hidden>
      <Rect width={200} height={140} rx={6} fill="#F7F0E6" />
      <Path d="M42 140V26a12 12 0 0 1 12-12h92a12 12 0 0 1 12 12v114" fill="#fff" stroke={INK} strokeWidth={2} />
      <Path d="M56 31h34M128 31h16" stroke="#E1D5C7" strokeWidth={5} strokeLinecap="round" />
      <Path d="M72 46h56a5 5 0 0 1 5 5v13a5 5 0 0 1-5 5h-23l-5 6-5-6H72a5 5 0 0 1-5-5V51a5 5 0 0 1 5-5z" fill={INK} />
      <Text x={100} y={61.5} fill="#fff" fontSize={11} fontFamily="Pretendard-SemiBold" textAnchor="middle">
        붙여넣기
      </Text>
      <Circle cx={100} cy={97} r={17} fill="#F7F0E6" />
      <Circle cx={100} cy={97} r={11} fill="#E1D5C7" />
      <Path
        d="M94 141l-11-15c-3-5 3-9 7-5l4 4V99a6 6 0 0 1 12 0v15l17 4c5 1 7 5 6 10l-3 13"
        fill="#fff"
        stroke={INK}
        strokeWidth={2}
        strokeLinejoin="round"
      />
    </Svg>
  );
}
