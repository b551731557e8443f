import { createIcon } from "@/assets/icons/createIcon";
import { shapes } from "@/assets/icons/shapes";
import { colors } from "@/tokens/colors";

export const IconChatSend = createIcon({ solid: shapes.circle, mark: "M12 16.2V8M8.4 11.4L12 7.8l3.6 3.6", width: 34 });
export const IconChatRetry = createIcon({
  line: "M19 12a7 7 0 1 1-2.3-5.2M17.5 3v4.5H13",
  width: 14,
  weight: 1.3,
  color: colors.gray.gray800,
});
export const IconChatDiscard = createIcon({
  line: "M6 6l12 12M18 6L6 18",
  width: 14,
  weight: 1.3,
  color: colors.red.red600,
});
