import { memo, useMemo } from "react";
import { Text, useWindowDimensions } from "react-native";
import type { FontStyle } from "@/tokens/fonts";
import { ErrorBoundary } from "@/ui/failure/ErrorBoundary";
import { plainTextOf } from "@/ui/html/plainText";
import { OnDemand } from "@/ui/onDemand/OnDemand";
import { retryWhenOnline } from "@/ui/onDemand/retryStrategies";

interface RendererProps {
  source: { html: string };
  contentWidth: number;
  tagsStyles?: Record<string, { fontFamily: string }>;
  baseStyle: FontStyle & { color: string; textAlign?: "center" };
}

const loadRenderer = () => import("@/ui/html/VESKRenderHTML").then((module) => module.VESKRenderHTML);
// Starts the download early, while the page fetches its data.
loadRenderer().catch(() => undefined);

/** Shows the text without its formatting until the renderer is loaded, or if it cannot be. */
function PlainText({ source, baseStyle }: RendererProps) {
  return <Text style={baseStyle}>{plainTextOf(source.html)}</Text>;
}

interface ServerHtmlProps {
  html: string;
  textStyle: RendererProps["baseStyle"];
  tagsStyles?: RendererProps["tagsStyles"];
}

/** Renders HTML from the server. Renders nothing if it is blank. */
export const ServerHtml = memo(function ServerHtml({ html, textStyle, tagsStyles }: ServerHtmlProps) {
  const { width } = useWindowDimensions();
  const source = useMemo(() => ({ html: `<div>${html}</div>` }), [html]);
  if (!html.trim()) return null;

  const rendererProps = { source, contentWidth: width, baseStyle: textStyle, tagsStyles };
  const plainText = <PlainText {...rendererProps} />;
  return (
    <ErrorBoundary resetKey={html} fallback={() => plainText}>
      <OnDemand
        load={loadRenderer}
        contentProps={rendererProps}
        placeholder={plainText}
        retryStrategy={retryWhenOnline}
      />
    </ErrorBoundary>
  );
});
