/*
 * Draws popup artwork that mixes React Native text with SVG. `Banner` and `Greeting` hold the two
 * layouts, and the exported components supply their texts, colors or shape. Banners take their
 * width from the screen, while greetings take it from the caller. The background removal guide
 * stands apart but reuses the banner's bag outline.
 */
import { StyleSheet, Text, View } from "react-native";
import Svg, { Circle, Path, Rect } from "react-native-svg";
import { shapes } from "@/assets/icons/shapes";
import { ImgBrandLogoBlack } from "@/assets/images/brand";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { screenWidth } from "@/tokens/screenSize";

/**
 * Spans x 15 to 65 and y 18 to 72, so it fits the banner's viewBox of 80 without a transform. The
 * handle is a second, open subpath.
 */
const bag = "M18 38h44l3 34H15zM28 44V30a12 12 0 0 1 24 0v14";

interface BannerProps {
  background: string;
  color: string;
  title: string;
  text: string;
}

/**
 * One `color` serves the logo, both texts and the drawing. The disc behind the bag uses it too, at
 * an opacity of 0.12, so a new banner needs just two matching colors.
 */
function Banner({ background, color, title, text }: BannerProps) {
  return (
    <View style={[styles.banner, { backgroundColor: background }]}>
      <ImgBrandLogoBlack color={color} />
      <Text style={[styles.bannerTitle, { color }]}>{title}</Text>
      <Text style={[styles.bannerText, { color }]}>{text}</Text>
      <Svg width={150} height={150} viewBox="0 0 80 80" fill="none" aria-hidden>
        <Circle cx={40} cy={48} r={31} fill={color} opacity={0.12} />
        <Path d={bag} stroke={color} strokeWidth={1.2} strokeLinejoin="round" strokeLinecap="round" />
      </Svg>
    </View>
  );
}

/**
 * The title is in braces because a quoted JSX attribute does not turn `\n` into a line break.
 */
export function ImgcardpromoBanner() {
  return (
    <Banner
      background="#e4ecdf"
      color="#185a39"
      title={"오래 아낀 물건에\n새 주인을"}
      text="검수를 마친 명품을 베스크에서 만나보세요"
    />
  );
}

export function ImgChuseokBanner() {
  return (
    <Banner
      background="#2a2c59"
      color="#f3e7c8"
      title={"풍성한 한가위\n보내세요"}
      text="연휴에는 검수와 배송이 잠시 쉬어갑니다"
    />
  );
}

interface GreetingProps {
  width: number;
  title: string;
  text: string;
  shape: string;
}

/**
 * `shape` is path data that must be centered on (12, 12): the transform maps that point to 26 + 12
 * * 2.5 = 56, the center of the disc. The scale also applies to the stroke, so 0.9 is drawn as
 * 2.25 units.
 */
function Greeting({ width, title, text, shape }: GreetingProps) {
  return (
    <View style={[styles.greeting, { width }]}>
      <Svg width={112} height={112} viewBox="0 0 112 112" fill="none" aria-hidden>
        <Circle cx={56} cy={56} r={56} fill={colors.beige.beige100} />
        <Path
          d={shape}
          transform="translate(26 26) scale(2.5)"
          stroke={colors.gray.gray900}
          strokeWidth={0.9}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
        <Circle cx={81} cy={33} r={7} fill={colors.red.red800} />
      </Svg>
      <Text style={styles.greetingTitle}>{title}</Text>
      <Text style={styles.greetingText}>{text}</Text>
    </View>
  );
}

export function ImgPopupNotification({ width }: { width: number }) {
  return (
    <Greeting
      width={width}
      title="혜택 알림을 받아보세요"
      text={"할인 쿠폰과 럭키드로우 소식을\n가장 먼저 알려드릴게요."}
      shape={shapes.bell}
    />
  );
}

export function ImgRegistrationComplete({ width }: { width: number }) {
  return (
    <Greeting
      width={width}
      title="가입을 환영합니다"
      text={"이제 베스크에서\n마음에 드는 명품을 찾아보세요."}
      shape={shapes.heart}
    />
  );
}

/** An item on a busy background, and the same item without it. */
export function ImgBackgroundRemovalGuide() {
  // The offsets center the bag in both panels. Scaled by 0.8, its middle at x 40 lies 32 from the
  // offset: 7 + 32 = 39 is the middle of the left panel, and 109 + 32 = 141 that of the right one.
  // A change to the scale or a panel needs new offsets.
  return (
    <Svg width={180} height={84} viewBox="0 0 180 84" fill="none" aria-hidden>
      <Rect width={78} height={84} fill={colors.beige.beige300} />
      <Path d="M0 60L20 40 34 54 56 26 78 50V84H0z" fill={colors.beige.beige400} />
      <Rect x={102.5} y={0.5} width={77} height={83} fill="#fff" stroke={colors.gray.gray300} />
      <Path d="M84 42h12M92 38l4 4-4 4" stroke={colors.gray.gray600} strokeLinecap="round" strokeLinejoin="round" />
      {[7, 109].map((x) => (
        <Path
          key={x}
          d={bag}
          transform={`translate(${x} 4) scale(0.8)`}
          fill="#fff"
          stroke={colors.gray.gray900}
          strokeWidth={1.4}
          strokeLinejoin="round"
        />
      ))}
    </Svg>
  );
}

/**
 * The font is spread first so that the keys after it win. The banner width is computed once, when
 * the module loads, and does not follow later changes of the screen size.
 */
const styles = StyleSheet.create({
  banner: {
    width: screenWidth - 40,
    alignItems: "center",
    gap: 12,
    paddingTop: 36,
    paddingBottom: 72,
  },
  bannerTitle: { ...fonts.title.b26, marginTop: 12, textAlign: "center" },
  bannerText: { ...fonts.bodyText.regular13, textAlign: "center" },
  greeting: { alignItems: "center", gap: 8 },
  greetingTitle: { ...fonts.label.bold18, marginTop: 12, textAlign: "center", color: colors.gray.gray900 },
  greetingText: { ...fonts.bodyText.regular14, textAlign: "center", color: colors.gray.gray700 },
});
