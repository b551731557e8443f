import Svg, { Path } from "react-native-svg";
import { createIcon } from "@/assets/icons/createIcon";
import { shapes } from "@/assets/icons/shapes";
import { colors } from "@/tokens/colors";

/** For the banner of items that failed inspection or were cancelled. */
export const IconRejectWhite = createIcon({
  line: `${shapes.circle}${shapes.innerCross}`,
  color: colors.white,
  width: 14,
  weight: 1.2,
});

const HEART = 24;

/** The translucent fill keeps the white outline visible on white pictures. */
export function IconFollow({ isFollowed }: { isFollowed: boolean }) {
  return (
    <Svg width={HEART} height={HEART} viewBox="0 0 24 24" aria-hidden>
      <Path
        d={shapes.heart}
        fill={isFollowed ? colors.red.red700 : "rgba(34, 34, 34, 0.2)"}
        stroke={isFollowed ? colors.red.red700 : colors.white}
        strokeWidth={1.2}
        strokeLinejoin="round"
      />
    </Svg>
  );
}
