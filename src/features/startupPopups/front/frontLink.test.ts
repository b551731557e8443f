// @vitest-environment jsdom
import { expect, test } from "vitest";
import { parseFrontLink } from "./frontLink";

const defaults = { hideText: "오늘 다시 보지 않기", closeText: "닫기" };

test.each([
  ["vesk://decks/7&type=0&tn=하루 안 보기&bn=나가기", "vesk://decks/7", true, "하루 안 보기", "나가기"],
  ["vesk://decks/7", "vesk://decks/7", false, defaults.hideText, defaults.closeText],
  ["vesk://decks/7&type=", "vesk://decks/7", true, defaults.hideText, defaults.closeText],
  ["vesk://decks/7&type=1&bn=나가기", "vesk://decks/7", false, defaults.hideText, "나가기"],
  [undefined, "vesk://", false, defaults.hideText, defaults.closeText],
])("reads the front banner's link %s", (link, target, canHide, hideText, closeText) => {
  expect(parseFrontLink(link)).toEqual({ target, canHide, hideText, closeText });
});
