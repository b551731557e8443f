import { createIcon } from "@/assets/icons/createIcon";
import { shapes } from "@/assets/icons/shapes";
import { colors } from "@/tokens/colors";

const { gray, red } = colors;
const information = { line: `${shapes.circle}${shapes.information}`, weight: 1.1 };
const reject = { solid: shapes.circle, mark: shapes.exclamation, color: red.red800 };

export const IconInfo12White = createIcon({ ...information, width: 12, color: "#fff" });
export const IconInfo14Gray = createIcon({ ...information, width: 14, color: gray.gray500 });
export const IconInfo18Gray = createIcon({ ...information, width: 18, color: gray.gray500 });
export const IconInfo18Gray800 = createIcon({ ...information, width: 18, color: gray.gray800 });
export const IconReject16 = createIcon({ ...reject, width: 16 });
export const IconRejectSmallRed = createIcon({ ...reject, width: 20 });
export const IconRejectLargeRed = createIcon({ ...reject, width: 40, weight: 2.4 });
export const IconicWarning = createIcon({ line: "M12 4l9 15.5H3zM12 10v4.5M12 16.9v.01", width: 20 });
export const IconBell = createIcon({ line: shapes.bell, width: 20, weight: 1.3 });
export const IconSilentBell = createIcon({ line: `${shapes.bell}M4 3.5l16 17`, width: 20, weight: 1.3 });
export const IconFilledBell = createIcon({ solid: shapes.bell, width: 20 });
export const IconCheckedBell = createIcon({
  solid: shapes.bell,
  mark: "M9 11.4l2.2 2.2 4-4.4",
  width: 20,
  weight: 1.3,
});
