import Svg, { Circle, Path } from "react-native-svg";
import { GiftBox, leathers, SAND, TopHandleBag } from "@/assets/images/consignment/pieces";

/** A bag and its box at the lower right, which leaves space for text. Fills its parent. */
export function consignmentButton_1() {
  return (
    <Svg width="100%" height="100%" viewBox="0 0 195 135" preserveAspectRatio="xMaxYMax slice" aria-hidden>
      <Circle cx={150} cy={140} r={66} fill={SAND} />
      <GiftBox x={108} y={133} size={44} />
      <TopHandleBag x={156} y={133} size={68} color={leathers.tan} />
    </Svg>
  );
}

const WEDGES = ["#E5484D", "#F29A38", "#F2D04B", "#4FB477", "#3E7BE0", "#8E5BD6"];

function onCircle(wedge: number): string {
  const angle = (2 * Math.PI * wedge) / WEDGES.length;
  return `${Math.sin(angle).toFixed(4)} ${(-Math.cos(angle)).toFixed(4)}`;
}

/** The color sample of a multicolored item. */
export function ImgMultipleColors({ diameter }: { diameter: number }) {
  return (
    <Svg width={diameter} height={diameter} viewBox="-1 -1 2 2" aria-hidden>
      {WEDGES.map((fill, wedge) => (
        <Path key={fill} fill={fill} d={`M0 0L${onCircle(wedge)}A1 1 0 0 1 ${onCircle(wedge + 1)}z`} />
      ))}
    </Svg>
  );
}
