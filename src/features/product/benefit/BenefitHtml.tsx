import { memo, useMemo } from "react";
import { useWindowDimensions } from "react-native";
import { ServerHtml } from "@/features/product/ServerHtml";
import { colors } from "@/ui/tokens/colors";

const look = { fontSize: 14, lineHeight: 20, color: colors.gray.gray800 };

/** Lines that the server wrote as HTML; nothing when they are blank. */
export const BenefitHtml = memo(function BenefitHtml({ html }: { html: string }) {
  const { width } = useWindowDimensions();
  const source = useMemo(() => ({ html: `<div>${html}</div>` }), [html]);
  return html.trim() ? <ServerHtml source={source} contentWidth={width} baseStyle={look} /> : null;
});
