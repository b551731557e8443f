// @vitest-environment jsdom
import { expect, test } from "vitest";
import { matchingDesigners, matchingNames, splitByMatch } from "./matching";
import { suggestModels } from "./suggestModels";

const designers = [
  { name: "SAINT LAURENT", nameTag: "YSL", localizedName: "생로랑" },
  { name: "CHANEL", nameTag: "CHANEL", localizedName: "샤넬" },
  { name: "MAISON MARGIELA", nameTag: "MM6", localizedName: "메종 마르지엘라" },
  { name: null, nameTag: null, localizedName: null },
];

test.each([
  ["saintl", ["SAINT LAURENT"]],
  ["saint l", ["SAINT LAURENT"]],
  ["chan el", []],
  ["ysl", ["SAINT LAURENT"]],
  ["메종마르", ["MAISON MARGIELA"]],
  [" 샤넬 ", ["CHANEL"]],
  ["ma", ["MAISON MARGIELA"]],
])("brands found for %j", (typed, found) => {
  expect(matchingDesigners(designers, typed).map(({ name }) => name)).toEqual(found);
});

test.each([
  ["에르메스버킨", ["에르메스 버킨 25"]],
  ["에르메스 ", ["에르메스 버킨 25", "에르메스 켈리"]],
  ["에르메스버킨 ", []],
])("product names suggested for %j", (typed, found) => {
  const products = ["에르메스 켈리", "에르메스 버킨 25", "샤넬 클래식"].map((name) => ({ name }));
  expect(matchingNames(products, typed)).toEqual(found);
});

test.each([
  { typed: "샤넬", brand: "DGCHANEL0001", models: ["클래식 지갑", "지갑", "클래식", "WOC", "플랩 지갑"] },
  { typed: "켈리", models: ["켈리", "켈리 벨트", "켈리 2424", "켈리 데이", "켈리 로퍼"] },
  { typed: "19", models: ["19백", "19", "19 지갑", "볼리드 1923", "19 클러치"] },
  { typed: "파우치", models: ["파우치", "파우치"] },
  { typed: "woc", models: [] },
  { typed: "클래식", brand: "DGGUCCI00001", models: [] },
])("models suggested for $typed, brand $brand", ({ typed, brand, models }) => {
  expect(suggestModels(typed, brand, 5).map(({ name__1 }) => name__1)).toEqual(models);
});

test("a limit of 0 suggests no models, and no limit suggests all", () => {
  expect(suggestModels("켈리", undefined, 0)).toEqual([]);
  expect(suggestModels("켈리")).toHaveLength(8);
});

test.each([
  ["J12 (33mm)", "(33", ["J12 ", "*(33", "mm)"]],
  ["Classic CLASSIC", "classic", ["", "*Classic", " ", "*CLASSIC", ""]],
  ["2255", "2.55", ["2255"]],
])("the typed text is highlighted in %j", (text, typed, pieces) => {
  expect(splitByMatch(text, typed).map(({ piece, isMatch }) => (isMatch ? `*${piece}` : piece))).toEqual(pieces);
});
