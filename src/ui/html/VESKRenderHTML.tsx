/*
 * Draws HTML as native views: `readHtml` turns the string into a flat list of blocks, and each
 * block becomes a picture or a line of text. A block carries the space above it, and the space
 * left after the last one goes on the outer view. Links in text and on pictures share one opener.
 */
import { memo, useMemo, useState } from "react";
import { StyleSheet, Text, type TextStyle, View } from "react-native";
import { openAddress } from "@/platform/links";
import type { TagStyles } from "@/ui/html/htmlStyles";
import { type HtmlImage, type HtmlText, readHtml } from "@/ui/html/readHtml";
import { ServerImage } from "@/ui/picture/ServerImage";
import { PressArea } from "@/ui/press/PressArea";

interface VESKRenderHTMLProps {
  source: { html: string };
  /** Images are not wider than this. */
  contentWidth: number;
  baseStyle?: TextStyle;
  tagsStyles?: TagStyles;
}

const LIST_INDENT = 20;

/** A text without characters has no height. */
const EMPTY_LINE = " ";

/**
 * The catch keeps a link that cannot be opened from causing an unhandled rejection: the press then
 * does nothing.
 */
const openLink = (link: string) => openAddress(link).catch(() => undefined);

/** A short text that the server sends as HTML, in the app's typeface and never scaled. */
export const VESKRenderHTML = memo(function VESKRenderHTML(props: VESKRenderHTMLProps) {
  const { source, contentWidth, baseStyle, tagsStyles } = props;
  // Parses again only if the HTML or a style object changes. Objects are compared by identity, so
  // a caller that creates `baseStyle` on every render also parses on every render.
  const { blocks, marginBottom } = useMemo(
    () => readHtml(source.html, { fontFamily: "Pretendard-Regular", ...baseStyle }, tagsStyles),
    [source.html, baseStyle, tagsStyles],
  );
  return (
    <View style={{ marginBottom }}>
      {blocks.map((block, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the blocks of a text keep their order
        <View key={index} style={{ marginTop: block.marginTop, marginLeft: block.listDepth * LIST_INDENT }}>
          {"address" in block ? <Picture {...block} maxWidth={contentWidth} /> : <Line {...block} />}
        </View>
      ))}
    </View>
  );
});

/**
 * The marker is a text of its own in the indent, so wrapped lines align with the first one and not
 * with the bullet. Spans are nested in one text to wrap together as a paragraph.
 */
function Line({ spans, style, isHeading, marker }: HtmlText) {
  return (
    <>
      {marker && (
        <Text allowFontScaling={false} style={[style, styles.marker]}>
          {marker}
        </Text>
      )}
      <Text allowFontScaling={false} style={style} role={isHeading ? "heading" : undefined}>
        {spans.length === 0 && EMPTY_LINE}
        {spans.map(({ text, style: spanStyle, link }, index) => (
          <Text
            // biome-ignore lint/suspicious/noArrayIndexKey: the spans of a line keep their order
            key={index}
            allowFontScaling={false}
            style={spanStyle}
            {...(link && { role: "link", onPress: () => openLink(link) })}
          >
            {text}
          </Text>
        ))}
      </Text>
    </>
  );
}

/**
 * The picture is a square until it loads and reports its real size. With a `maxWidth` of 360, an
 * image of 800 by 400 becomes 360 wide and, by its ratio of 2, 180 high. A width from the HTML
 * replaces only the width, so the ratio stays.
 */
function Picture({ address, description, width, link, maxWidth }: HtmlImage & { maxWidth: number }) {
  const [size, setSize] = useState({ width: 50, height: 50 });
  const picture = (
    <ServerImage
      source={address}
      alt={description}
      style={{
        alignSelf: "center",
        width: Math.min(width ?? size.width, maxWidth),
        aspectRatio: size.width / size.height,
      }}
      onLoad={(event) => setSize(event.source)}
    />
  );
  return link ? (
    <PressArea role="link" label={description} onPress={() => openLink(link)}>
      {picture}
    </PressArea>
  ) : (
    picture
  );
}

const styles = StyleSheet.create({ marker: { position: "absolute", left: -LIST_INDENT } });
