import { Text, type TextProps } from "react-native";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { styledView } from "@/ui/layout/styled";

/** The parts of a tooltip's content. */
export const ToolTipWrap = styledView({ flexDirection: "row" });

interface ToolTipTextProps extends TextProps {
  bold?: boolean;
  color?: string;
}

export function ToolTipText({ bold = false, color = colors.gray.gray900, style, ...props }: ToolTipTextProps) {
  return <Text {...props} style={[bold ? fonts.body.b13 : fonts.body.l13, { color }, style]} />;
}
