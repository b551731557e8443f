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
