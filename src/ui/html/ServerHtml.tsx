import { memo, useMemo } from "react";
import { Text, useWindowDimensions } from "react-native";
import type { FontStyle } from "@/tokens/fonts";
import { Contained } from "@/ui/failure/Contained";
import { OnDemand } from "@/ui/onDemand/OnDemand";
import { waitForNetwork } from "@/ui/onDemand/recoveries";

interface RendererProps {
  source: { html: string };
  contentWidth: number;
  tagsStyles?: Record<string, { fontFamily: string }>;
  baseStyle: FontStyle & { color: string; textAlign?: "center" };
}

const loadRenderer = () => import("@/ui/html/VESKRenderHTML").then((module) => module.VESKRenderHTML);
// On its way while the page asks for its data: the page itself need not wait for the large renderer.
loadRenderer().catch(() => undefined);

/** The words alone, line by line, take the same space. They stay when the renderer cannot be fetched. */
function Words({ source, baseStyle }: RendererProps) {
  const words = source.html.replace(/<(br|\/div|\/p)\b[^>]*>/g, "\n").replace(/<[^>]*>/g, "");
  return <Text style={baseStyle}>{words.trim()}</Text>;
}

interface ServerHtmlProps {
  html: string;
  look: RendererProps["baseStyle"];
  tagsStyles?: RendererProps["tagsStyles"];
}

/** What the server wrote as HTML; nothing when it is blank. */
export const ServerHtml = memo(function ServerHtml({ html, look, tagsStyles }: ServerHtmlProps) {
  const { width } = useWindowDimensions();
  const source = useMemo(() => ({ html: `<div>${html}</div>` }), [html]);
  if (!html.trim()) return null;

  const given = { source, contentWidth: width, baseStyle: look, tagsStyles };
  const words = <Words {...given} />;
  return (
    <Contained subject={html} fallback={() => words}>
      <OnDemand load={loadRenderer} given={given} placeholder={words} recover={waitForNetwork} />
    </Contained>
  );
});
