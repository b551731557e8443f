/*
 * Runs `readHtml` on short samples and checks the order and text of the blocks, the style of a
 * piece of text, the margins between blocks, and the time for long input. For the first check a
 * block is flattened to a string, so that a row can list its expected result in plain sight.
 */
import { expect, test } from "vitest";
import { type HtmlBlock, readHtml } from "@/ui/html/readHtml";

/**
 * The font size of 10 makes relative sizes easy to check: "2em" is 20, and the default paragraph
 * margin is 10.
 */
const baseStyle = { fontFamily: "Pretendard-Regular", fontSize: 10, lineHeight: 15, color: "#222" };

const readBlocks = (html: string) => readHtml(html, baseStyle).blocks;

/** One line of text for each block: "2. A text <https://its.link>". */
function describeBlock(block: HtmlBlock): string {
  // Only images have an `address`, and the renderer tells the two kinds of block apart in the same
  // way.
  if ("address" in block) return `image ${block.address}`;
  const text = block.spans.map((span) => (span.link ? `${span.text} <${span.link}>` : span.text)).join("");
  return block.marker ? `${block.marker} ${text}` : text;
}

// A hidden list item does not use up a number: with `start="3"` the counter begins at 2, the first
// item raises it to 3, the hidden one returns before the increment, and the next visible item is
// 4.
test.each([
  ["paragraphs", "<p>하나</p><p>둘</p>셋", ["하나", "둘", "셋"]],
  ["line breaks", "하나<br>둘<br/><br>셋<br>", ["하나\n둘\n\n셋"]],
  ["an empty line", "<p>하나</p><p><br></p><p>둘</p>", ["하나", "", "둘"]],
  ["white space", "<div>\n  <b>하나 </b>\n 둘&nbsp; 셋 </div>\n", ["하나 둘\u00a0 셋"]],
  ["entities", "A&amp;B &lt;b&gt; &#8361;1,000 &#x1F600; &unknown;", ["A&B <b> ₩1,000 😀 &unknown;"]],
  ["lists", "<ul><li>가<ol><li>나<li>다</ol><li>라</ul><ol><li>마</ol>", ["• 가", "1. 나", "2. 다", "• 라", "1. 마"]],
  [
    "no marker for list items without text",
    '<ol start="3"><li><img src="//a.example/b.png"><li style="display:none">가<li></ol>나<ul><li></ul>다',
    ["image https://a.example/b.png", "나", "다"],
  ],
  ["numbered lists from their start", '<ol start="3"><li>가<li style="display:none">나<li>다</ol>', ["3. 가", "4. 다"]],
  ["separate lines around a rule", "가<hr>나<address>다</address>라", ["가", "나", "다", "라"]],
  [
    "scripts and styles",
    "가<script>if (1<2) '<b>'</script><STYLE>b{}</STYLE><p style='display: none'>나</p>다",
    ["가", "다"],
  ],
  ["broken markup", '<div>가</b> <i>나</div>다 < 라 <b title="마', ["가 나", "다 < 라"]],
  [
    "links",
    '<a href="https://a.example/?b=1&amp;c=2">가</a> <a href="vesk://items/1">나</a>',
    ["가 <https://a.example/?b=1&c=2> 나 <vesk://items/1>"],
  ],
  [
    "unsafe links",
    "<a href=' javascript:alert(1)'>가</a><a href='file:///data'>나</a><a href='intent:x'>다</a>",
    ["가나다"],
  ],
  [
    "images",
    "<img src=' https://a.example/b.png'><img src='file:///data/b.png'><img><img src='data:image/png;base64,AA'>",
    ["image https://a.example/b.png", "image data:image/png;base64,AA"],
  ],
])("shows %s", (_, html, expected) => {
  expect(readBlocks(html).map(describeBlock)).toEqual(expected);
});

test.each([
  ["<b>가</b>", { fontFamily: "Pretendard-Bold", color: "#222" }],
  ["<i><u>가</u></i>", { fontStyle: "italic", textDecorationLine: "underline" }],
  ["<h1>가</h1>", { fontFamily: "Pretendard-Bold", fontSize: 20, lineHeight: 26 }],
  [
    '<div style="COLOR: #C70E24 !important; font-size:1.2em"><span>가</span></div>',
    { color: "#C70E24", fontSize: 12, lineHeight: 16 },
  ],
  [
    "<span style=\"font-family:'Pretendard-Medium', Arial; font-size: huge\">가</span>",
    { fontFamily: "Pretendard-Medium", fontSize: 10 },
  ],
  [
    '<b>나<span style="font-weight:400;text-decoration:line-through">가</span></b>',
    { fontFamily: "Pretendard-Regular", textDecorationLine: "line-through" },
  ],
  [
    '<p style="font-size: 9pt; line-height: 1.5; color: inherit">가</p>',
    { fontSize: 12, lineHeight: 18, color: "#222" },
  ],
  ['<p style="font-weight: constructor">가</p>', { fontFamily: "Pretendard-Regular" }],
  [`${"<big>".repeat(20)}가`, { fontSize: 100 }],
  ["<a name='top'>가</a>", { color: "#222" }],
])("%s has its style", (html, expected) => {
  const spans = readBlocks(html).flatMap((block) => ("spans" in block ? block.spans : []));
  // Each row needs a span whose whole text is "가". Only the listed properties are compared, and a
  // span that is not found fails too.
  expect(spans.find(({ text }) => text === "가")?.style).toMatchObject(expected);
});

test("paragraphs have an empty line around them, or the margin in their style", () => {
  const { blocks, marginBottom } = readHtml('<p>가</p><p style="color:red; margin:0 0 4px">나</p><p>다</p>', baseStyle);
  // Margins add up and do not collapse. The second paragraph's own margin is 0, the first number
  // of its shorthand, so the 10 above it comes from the first paragraph and the 10 below it from
  // the third.
  expect([...blocks.map(({ marginTop }) => marginTop), marginBottom]).toEqual([10, 10, 10, 10]);
});

// A test fails when it takes longer than vitest's time limit.
test.each([
  ["many entities", "가&amp;나 ".repeat(50_000)],
  ["many spaces in a style", `<p style="color:red${" ".repeat(10_000)}x">가</p>`],
])("a text with %s does not block the app", (_, html) => {
  // Entities split the text into many pieces, but pieces in the same style are joined, so one
  // block remains.
  expect(readBlocks(html)).toHaveLength(1);
});
