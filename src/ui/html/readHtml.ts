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

/** The elements that start a new line. */
const BLOCK =
  /^(div|section|article|header|footer|center|table|tr|t[dh]|li|d[tdl]|[uo]l|p|pre|blockquote|figure|h[1-6])$/;
/** Those of them that have an empty line above and below. */
const SPACED_BLOCK = /^(dl|[uo]l|p|pre|blockquote|figure|h[1-6])$/;
const HIDDEN = /^(script|style|head|title|template|noscript|iframe|object|svg|math|audio|video|select|textarea)$/;

/** Other schemes could read the phone's files or run code. */
const SAFE_LINK = /^(https?|mailto|tel|sms|vesk):/i;
const SAFE_IMAGE = /^https?:/i;

interface OpenElement {
  style: TextStyle;
  /** The style of the nearest element that starts a new line. */
  lineStyle: TextStyle;
  isHidden?: boolean;
  isHeading?: boolean;
  link?: string;
  listDepth: number;
  /** The last number of a numbered list. */
  itemNumber?: number;
}

/** Reads markup, also when it is broken, into the lines of text and the images that it shows. */
export function readHtml(html: string, baseStyle: TextStyle, tagStyles: TagStyles = {}) {
  const blocks: HtmlBlock[] = [];
  const root: OpenElement = { style: baseStyle, lineStyle: baseStyle, listDepth: 0 };
  const openElements = [root];
  let line: HtmlText | undefined;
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
  }

  function addText(text: string) {
    const { style, lineStyle, isHeading = false, link } = innermost();
    line ??= { spans: [], style: lineStyle, isHeading, marker };
    marker = undefined;
    const last = line.spans.at(-1);
    if (last?.style === style) last.text += text;
    else line.spans.push({ text, style, link });
  }

  const parser = new Parser({
    onopentag(tag, attributes) {
      const { style: css = "", href = "", src = "", alt, width } = attributes;
      const parent = innermost();
      const style = styleOfElement(tag, css, parent.style, tagStyles);
      const isBlock = BLOCK.test(tag);
      if (isBlock) endLine();
      if (SPACED_BLOCK.test(tag)) marginTop += fontSizeOf(parent.style);
      if (tag === "li") marker = parent.itemNumber === undefined ? "•" : `${++parent.itemNumber}.`;

      const element: OpenElement = {
        style,
        lineStyle: isBlock ? style : parent.lineStyle,
        isHidden: parent.isHidden || HIDDEN.test(tag) || /display\s*:\s*none/i.test(css),
        isHeading: parent.isHeading || /^h[1-6]$/.test(tag),
        link: tag === "a" && SAFE_LINK.test(href) ? href : parent.link,
        listDepth: parent.listDepth + (tag === "ul" || tag === "ol" ? 1 : 0),
        itemNumber: tag === "ol" ? 0 : undefined,
      };
      openElements.push(element);
      if (element.isHidden) return;

      if (tag === "br") addText("\n");
      if (tag === "img" && SAFE_IMAGE.test(src)) {
        endLine();
        addBlock({
          address: src,
          description: alt,
          width: Number.parseInt(width ?? "", 10) || undefined,
          link: element.link,
        });
      }
    },
    ontext(text) {
      if (innermost().isHidden) return;
      const collapsed = text.replace(/[ \t\r\n\f]+/g, " ");
      const isAfterSpace = /(^|[ \n])$/.test(line?.spans.at(-1)?.text ?? "");
      const visible = isAfterSpace ? collapsed.replace(/^ /, "") : collapsed;
      if (visible) addText(visible);
    },
    onclosetag(tag) {
      if (BLOCK.test(tag)) endLine();
      openElements.pop();
      if (SPACED_BLOCK.test(tag)) marginTop += fontSizeOf(innermost().style);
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
