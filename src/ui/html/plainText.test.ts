/*
 * Checks that the plain text shown before the renderer loads breaks into the same lines as the
 * rendered blocks, as a difference would make the page jump.
 */
import { expect, test } from "vitest";
import { plainTextOf } from "@/ui/html/plainText";
import { readHtml } from "@/ui/html/readHtml";

/** The lines that are shown when the renderer is loaded. */
const linesOf = (html: string) =>
  readHtml(html, {}).blocks.flatMap((block) =>
    "spans" in block ? block.spans.map(({ text }) => text).join("") || [""] : [],
  );

test.each([
  ["<div><div>가상계좌 <b>100P</b> 적립</div><div></div><div>카드 할인</div></div>", 2],
  ["<div>\n  <div>하나</div>\n  <div>둘\n셋</div>\n</div>", 2],
  ["<p>하나<br></p><div><br></div><P>둘</P>", 3],
])("the text of %s has the same lines as its rendering", (html, count) => {
  const lines = plainTextOf(html).split("\n");
  expect(lines).toEqual(linesOf(html));
  // The count is written by hand, so the test also fails if both readers make the same mistake.
  expect(lines).toHaveLength(count);
});
