import { colors } from "@/tokens/colors";
import { styledView } from "@/ui/layout/styled";

/** The separator between a panel's options. */
export const OptionLine = styledView({ height: 1, marginHorizontal: 20, backgroundColor: colors.gray.gray200 });
