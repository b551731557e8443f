import { Parser } from "htmlparser2";
import type { TextStyle } from "react-native";
import { fontSizeOf, styleOfElement, type TagStyles } from "@/ui/html/htmlStyles";

/** A piece of text in one style. */
interface Span {
  text: string;
  style: TextStyle;
  link?: string;
}

export interface HtmlText {
  spans: Span[];
  /** The style of the element that starts the line. */
  style: TextStyle;
  isHeading: boolean;
  /** The bullet or number of a list item. */
  marker?: string;
}

export interface HtmlImage {
  address: string;
  description?: string;
  width?: number;
  link?: string;
}

/** Blocks are drawn one below the other. */
export type HtmlBlock = { marginTop: number; listDepth: number } & (HtmlText | HtmlImage);

/** The elements that have an empty line above and below. */
const SPACED_BLOCK = /^(dl|[uo]l|p|pre|blockquote|figure|hr|h[1-6])$/;
/** The other elements that start a new line. */
const PLAIN_BLOCK =
  /^(div|section|article|main|nav|aside|address|header|footer|center|form|fieldset|table|caption|tr|t[dh]|li|d[td]|figcaption|details|summary)$/;
const isBlock = (tag: string) => SPACED_BLOCK.test(tag) || PLAIN_BLOCK.test(tag);
const HIDDEN = /^(script|style|head|title|template|noscript|iframe|object|svg|math|audio|video|select|textarea)$/;

/** The space above and below an element: the margin in its style, or an empty line for some elements. */
function verticalMargin(tag: string, css: string, parentStyle: TextStyle): number {
  const [, margin] = /(?:^|;)\s*margin\s*:\s*(\d+)/i.exec(css) ?? [];
  if (margin !== undefined) return Number(margin);
  return SPACED_BLOCK.test(tag) ? fontSizeOf(parentStyle) : 0;
}

/** Other schemes could read the phone's files or run code. */
const SAFE_LINK = /^(https?|mailto|tel|sms|vesk):/i;
const SAFE_IMAGE = /^(https?:|data:image\/)/i;

/** Like a browser, ignores spaces around an address, and completes one that starts with "//". */
const readAddress = (value = "") => value.trim().replace(/^\/\//, "https://");

interface OpenElement {
  style: TextStyle;
  /** The style of the nearest element that starts a new line. */
  lineStyle: TextStyle;
  isHidden?: boolean;
  isHeading?: boolean;
  link?: string;
  listDepth: number;
  margin: number;
  /** The last number of a numbered list. */
  itemNumber?: number;
}

/** Parses HTML into lines of text and images. Also accepts invalid HTML. */
export function readHtml(html: string, baseStyle: TextStyle, tagStyles: TagStyles = {}) {
  const blocks: HtmlBlock[] = [];
  const root: OpenElement = { style: baseStyle, lineStyle: baseStyle, listDepth: 0, margin: 0 };
  const openElements = [root];
  let line: HtmlText | undefined;
  /** Whether the line is empty, or ends with a space or a line break. */
  let isAfterSpace = true;
  let marker: string | undefined;
  /** The space between the last block and the next. */
  let marginTop = 0;

  const innermost = () => openElements.at(-1) ?? root;

  function addBlock(content: HtmlText | HtmlImage) {
    blocks.push({ ...content, marginTop, listDepth: innermost().listDepth });
    marginTop = 0;
  }

  function endLine() {
    if (line) addBlock({ ...line, spans: withoutEndSpace(line.spans) });
    line = undefined;
    isAfterSpace = true;
  }

  function addText(text: string) {
    const { style, lineStyle, isHeading = false, link } = innermost();
    line ??= { spans: [], style: lineStyle, isHeading, marker };
    marker = undefined;
    const last = line.spans.at(-1);
    if (last?.style === style) last.text += text;
    else line.spans.push({ text, style, link });
    isAfterSpace = /[ \n]$/.test(text);
  }

  const parser = new Parser({
    onopentag(tag, attributes) {
      const { style: css = "", alt, width = "", start = "" } = attributes;
      const parent = innermost();
      if (isBlock(tag)) endLine();
      if (parent.isHidden || HIDDEN.test(tag) || /display\s*:\s*none/i.test(css)) {
        openElements.push({ ...parent, isHidden: true });
        return;
      }
      const margin = isBlock(tag) ? verticalMargin(tag, css, parent.style) : 0;
      marginTop += margin;
      if (tag === "li") marker = parent.itemNumber === undefined ? "•" : `${++parent.itemNumber}.`;

      const href = readAddress(attributes.href);
      const isLink = tag === "a" && SAFE_LINK.test(href);
      const style = styleOfElement(tag === "a" && !isLink ? "" : tag, css, parent.style, tagStyles);
      const link = isLink ? href : parent.link;
      openElements.push({
        style,
        lineStyle: isBlock(tag) ? style : parent.lineStyle,
        isHeading: parent.isHeading || /^h[1-6]$/.test(tag),
        link,
        margin,
        listDepth: parent.listDepth + (tag === "ul" || tag === "ol" ? 1 : 0),
        itemNumber: tag === "ol" ? (Number.parseInt(start, 10) || 1) - 1 : undefined,
      });

      if (tag === "br") addText("\n");
      const address = readAddress(attributes.src);
      if (tag === "img" && SAFE_IMAGE.test(address)) {
        endLine();
        // A width in percent is not supported: the image then has its own size.
        addBlock({ address, description: alt, width: Number(width) > 0 ? Number(width) : undefined, link });
      }
    },
    ontext(text) {
      if (innermost().isHidden) return;
      const collapsed = text.replace(/[ \t\r\n\f]+/g, " ");
      const visible = isAfterSpace ? collapsed.replace(/^ /, "") : collapsed;
      if (visible) addText(visible);
    },
    onclosetag(tag) {
      if (isBlock(tag)) endLine();
      const element = openElements.pop();
      if (!element || element.isHidden) return;
      // An item without text has no marker, and must not leave it to the next text.
      if (tag === "li") marker = undefined;
      marginTop += element.margin;
    },
  });
  parser.end(html);
  endLine();
  return { blocks, marginBottom: marginTop };
}

/** A space or a line break at the end of a line shows nothing. A line of only a line break is an empty line. */
function withoutEndSpace(spans: Span[]): Span[] {
  const before = spans.slice(0, -1);
  return spans.slice(-1).flatMap((last) => {
    const text = last.text.replace(/[ \n]$/, "");
    return text ? [...before, { ...last, text }] : before;
  });
}
