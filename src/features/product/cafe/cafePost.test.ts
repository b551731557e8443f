// @vitest-environment jsdom
import { expect, test } from "vitest";
import { ItemDto_Condition } from "@/api/protocol/records/item";
import { SellingGetItemDetailResult_Item } from "@/api/protocol/selling";
import { postFacts, postHtml, postTitle } from "./cafePost";

const frame = { headerTitle: ["<b>오늘</b>"], headerImage: "", headerDesc: "", footerImage: "", footerDesc: "" };

const detail = SellingGetItemDetailResult_Item.create({
  item: {
    id: "IT1",
    name: "백<script>x()</script>",
    subName: "금장",
    designer: { name: "A&B" },
    condition: ItemDto_Condition.SS,
    description: " 첫 줄\n\n<b>셋째</b> \n",
    images: [{ origin: { source: 'https://pictures.example/"onerror="x().jpg' } }],
  },
  seller: { id: "UR1" },
  itemInformationDescription: { whenToGetIt: { value: "2024-05-01" }, whereToGetIt: { value: "" } },
});

test("text from sellers is escaped, and HTML from the remote settings is not", () => {
  const html = postHtml(detail, frame);
  expect(html).toContain("<h3>브랜드: A&amp;B</h3><h3>제목: 백x()</h3>");
  expect(html).toContain("<p>첫 줄</p><p></p><p>&lt;b&gt;셋째&lt;/b&gt;</p>");
  expect(html).toContain('src="https://pictures.example/&quot;onerror=&quot;x().jpg"');
  expect(html).toContain("<h3><b>오늘</b></h3>");
});

test("the post contains the known facts about the item", () => {
  const { item, itemInformationDescription } = detail;
  if (!item) throw new Error("The item is missing");
  expect(postTitle(item)).toBe("[VESK앱] A&B 백<script>x()</script>금장");
  expect(postFacts(item, itemInformationDescription).slice(2)).toEqual([
    "상품 등급: SS(새 상품)",
    "구입시기: 2024-05",
    "구입장소: ",
  ]);
  expect(postHtml(SellingGetItemDetailResult_Item.create({ item: { id: "IT1" } }), frame)).toBe("");
});
