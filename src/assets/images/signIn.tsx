/*
 * Draws two pieces of the login screen: a brand picture with a headline, and a tooltip. The
 * picture scales with the `width` it is given, whereas the tooltip takes its size from its text.
 * Both read the shared color tokens, and the outlines of the picture share the `line` props.
 */
import { StyleSheet, Text, View } from "react-native";
import Svg, { Circle, Path, Rect } from "react-native-svg";
import { ImgBrandLogoBlack } from "@/assets/images/brand";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";

const { beige, gray } = colors;
/**
 * Holds no fill, so a Path that spreads it without a fill of its own inherits "none" from the Svg
 * and stays an open outline.
 */
const line = { stroke: gray.gray900, strokeWidth: 1.6, strokeLinecap: "round", strokeLinejoin: "round" } as const;

/**
 * The factor 0.58 is 174 / 300, the ratio of the viewBox, so the drawing fills its area without
 * empty bands. A width of 300 gives a height of 174. Change the factor and the viewBox together.
 */
export function ImgLoginPoint({ width }: { width: number }) {
  return (
    <View style={[styles.picture, { width }]}>
      <ImgBrandLogoBlack />
      <Text style={styles.title}>{"오래 아낀 명품이\n새 주인을 만나는 곳"}</Text>
      <Svg width={width} height={width * 0.58} viewBox="0 0 300 174" fill="none" aria-hidden>
        <Path d="M30 172V110a120 110 0 0 1 240 0v62z" fill={beige.beige100} />
        <Circle cx={206} cy={66} r={24} fill={beige.beige300} />
        <Path d="M92 96h84l10 76H82z" fill={beige.beige400} {...line} />
        <Path d="M110 104V84a24 24 0 0 1 48 0v20M92 96c6 26 24 32 42 32s36-6 42-32" {...line} />
        <Rect x={127} y={122} width={14} height={16} rx={2} fill={colors.white} {...line} />
        <Path d="M206 122l3-20h22l3 20M206 152l3 20h22l3-20" fill={beige.beige200} {...line} />
        <Circle cx={220} cy={137} r={19} fill={colors.white} {...line} />
        <Path d="M220 126v11l7 5" {...line} />
        <Path d="M18 172h264" {...line} />
      </Svg>
    </View>
  );
}

/** A tooltip that points at the buttons below it. */
export function ImgLoginTooltip() {
  // The triangle follows the balloon without a gap and has the same color, so the two read as one
  // shape. A gap in `styles.tooltip` would split them.
  return (
    <View style={styles.tooltip}>
      <View style={styles.balloon}>
        <Text style={styles.hint}>쓰던 계정으로 바로 시작해요</Text>
      </View>
      <Svg width={14} height={7} viewBox="0 0 14 7" aria-hidden>
        <Path d="M0 0h14L7 7z" fill={gray.gray900} />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { alignItems: "center" },
  title: { ...fonts.headline.semiBold24, color: gray.gray900, textAlign: "center", marginTop: 20, marginBottom: 28 },
  tooltip: { alignItems: "center" },
  balloon: { borderRadius: 18, paddingHorizontal: 16, paddingVertical: 8, backgroundColor: gray.gray900 },
  hint: { ...fonts.bodyText.semiBold13, color: colors.white },
});
