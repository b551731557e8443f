/*
 * Draws the wordmark and the app's initial as vector paths that can be resized and recolored
 * through props. The two placeholder components share the same initial and differ in the view box
 * and the background. The wordmark is announced to screen readers, while the placeholders are
 * hidden from them as decoration.
 */
import Svg, { Path, Rect } from "react-native-svg";
import { initial } from "@/assets/images/initial";

interface PictureProps {
  width?: number;
  height?: number;
  color?: string;
}

/**
 * The letters are outlines rather than text, so the logo needs no font to be loaded. They reach
 * from 0 to about 69.5 across and 19.6 down, inside the 72 by 20 view box below.
 */
const wordmark =
  "M18.65 0.8V1.28H16.47L9.96 19.56H8.22L1.88 1.28H0V0.8H8.83V1.28H6.29L10.88 15.47L15.92 1.28H13.01V0.8ZM20.49 19.2V18.72H22.71V1.28H20.49V0.8H34.59V5.83H34.11Q33.93 4.52 33.32 3.49Q32.72 2.46 31.69 1.87Q30.67 1.28 29.23 1.28H26.52V18.72H28.99Q30.67 18.72 31.79 18.11Q32.91 17.49 33.54 16.37Q34.17 15.24 34.36 13.68H34.84V19.2ZM30.3 12.75Q30.11 11.93 29.67 11.29Q29.22 10.65 28.59 10.28Q27.97 9.91 27.27 9.91H25.89V9.45H27.27Q27.97 9.45 28.59 9.11Q29.22 8.77 29.67 8.17Q30.11 7.56 30.3 6.74H30.79V12.75ZM43.29 19.56Q41.93 19.56 40.9 19.12Q39.87 18.68 39.11 17.94L37.12 19.45H36.68V13.67H37.17Q37.5 14.67 38.01 15.64Q38.52 16.6 39.23 17.37Q39.94 18.15 40.9 18.61Q41.85 19.07 43.12 19.07Q44.28 19.07 45.13 18.65Q45.98 18.23 46.43 17.48Q46.88 16.72 46.88 15.7Q46.88 14.71 46.35 14.04Q45.82 13.36 44.94 12.88Q44.06 12.39 43.01 11.96Q41.95 11.52 40.9 11.02Q39.85 10.52 38.97 9.8Q38.09 9.08 37.55 8.03Q37.02 6.98 37.02 5.46Q37.02 3.93 37.78 2.83Q38.54 1.73 39.79 1.14Q41.04 0.55 42.48 0.55Q43.57 0.55 44.51 0.9Q45.45 1.25 46.18 1.93L48.13 0.55H48.54V6.09H48.06Q47.57 4.53 46.82 3.41Q46.06 2.28 45.02 1.68Q43.99 1.07 42.66 1.07Q41.2 1.07 40.42 1.81Q39.63 2.54 39.63 3.74Q39.63 4.64 40.16 5.26Q40.69 5.88 41.56 6.36Q42.43 6.84 43.48 7.28Q44.53 7.73 45.57 8.26Q46.61 8.8 47.48 9.54Q48.36 10.28 48.88 11.34Q49.41 12.4 49.41 13.93Q49.41 15.64 48.6 16.91Q47.79 18.17 46.4 18.86Q45.02 19.56 43.29 19.56ZM54.38 13.88 65.15 1.28H62.55V0.8H68.44V1.28H65.84L55.07 13.88ZM51.25 19.2V18.72H53.47V1.28H51.25V0.8H59.73V1.28H57.29V18.72H59.48V19.2ZM60.71 19.2V18.72H62.94L57.94 9.91L60.46 7.09L67.34 18.72H69.54V19.2Z";

/**
 * Width and height have separate defaults here. Passing only a width of 144 keeps the height at
 * 20, and the logo stays at its normal size, centered in a wider frame. Pass both to enlarge it.
 */
export function ImgBrandLogoBlack({ width = 72, height = 20, color = "#000" }: PictureProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 72 20" role="img" aria-label="VESK">
      <Path d={wordmark} fill={color} />
    </Svg>
  );
}

/** The app's initial on a colored background. Replaces a missing picture. */
export function ImgSymbolPlaceholder({ width = 102, height = width, color = "#CEB9A3" }: PictureProps) {
  // The view box runs from -30 to 130, which leaves a margin of 30 around the 100 by 100 square of
  // the initial. At the default 102, that square is about 64 wide. `color` changes the initial
  // only, not the background.
  return (
    <Svg width={width} height={height} viewBox="-30 -30 160 160" aria-hidden>
      <Rect x={-30} y={-30} width={160} height={160} fill="#F9F6F2" />
      <Path d={initial} fill={color} />
    </Svg>
  );
}

/** The initial without a background. */
export function ImgPlaceholderSymbolC({ width = 48, height = width, color = "#CEB9A3" }: PictureProps) {
  // Without the margin, the square of 100 fills the whole frame, so the initial appears larger
  // than in the placeholder above at the same width.
  return (
    <Svg width={width} height={height} viewBox="0 0 100 100" aria-hidden>
      <Path d={initial} fill={color} />
    </Svg>
  );
}
