/*
 * Builds seller and grade badges that all share one shield, with a mark on top that tells them
 * apart. The grade badges go through gradeBadge, which fixes the shield and the width of 48.
 */
import { createIcon } from "@/assets/icons/createIcon";
import { colors } from "@/tokens/colors";

const shield = "M12 3l8 2.8v5.7c0 4.5-3.2 7.8-8 9.5-4.8-1.7-8-5-8-9.5V5.8z";
const star = "M12 7.4l1.45 2.95 3.25.47-2.35 2.3.55 3.23L12 14.8l-2.9 1.55.55-3.23-2.35-2.3 3.25-.47z";

export const IconProfilePowerseller12 = createIcon({
  solid: shield,
  mark: star,
  width: 12,
  weight: 0.8,
  color: "#C09752",
});
export const IconProfileCertifiedseller12 = createIcon({
  solid: shield,
  mark: "M8.3 11.8l2.6 2.6 4.8-5.2",
  width: 12,
  weight: 1,
  color: colors.blue.blue700,
});

/**
 * `y` is the height of the two upper ends, and the tip lies 2.4 lower: chevron(9) runs from 9 to
 * 11.4. The absolute M at the start lets several chevrons be joined into one path string.
 */
const chevron = (y: number) => `M8.5 ${y}l3.5 2.4 3.5-2.4`;
const crown = "M8 14.5l-.6-5.2 2.7 2L12 8l1.9 3.3 2.7-2-.6 5.2z";
const gem = "M9.4 8.3h5.2l2 2.7-4.6 5.2L7.4 11zM7.4 11h9.2";
const gradeBadge = (color: string, mark: string, markColor?: string) =>
  createIcon({ solid: shield, mark, markColor, color, width: 48 });

/**
 * The shield is nearly white, so this grade names a darker color for its mark.
 */
export const IconGradeWhite = gradeBadge("#E2E2E4", chevron(10.6), colors.gray.gray600);
export const IconGradeSilver = gradeBadge("#A9ADB5", chevron(9) + chevron(12.4));
export const IconGradeGold = gradeBadge("#C09752", chevron(7.6) + chevron(10.6) + chevron(13.6));
export const IconGradePlatinum = gradeBadge("#6F8A96", star);
export const IconGradeDiamond = gradeBadge("#4C8FE0", gem);
export const IconGradePremium = gradeBadge(colors.gray.gray900, crown, colors.gold.gold500);
