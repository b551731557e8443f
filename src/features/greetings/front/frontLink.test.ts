// @vitest-environment jsdom
import { expect, test } from "vitest";
import { readFrontLink } from "./frontLink";

const standard = { hideText: "오늘 다시 보지 않기", closeText: "닫기" };

test.each([
  ["vesk://decks/7&type=0&tn=하루 안 보기&bn=나가기", "vesk://decks/7", true, "하루 안 보기", "나가기"],
  ["vesk://decks/7", "vesk://decks/7", false, standard.hideText, standard.closeText],
  ["vesk://decks/7&type=", "vesk://decks/7", true, standard.hideText, standard.closeText],
  ["vesk://decks/7&type=1&bn=나가기", "vesk://decks/7", false, standard.hideText, "나가기"],
  [undefined, "vesk://", false, standard.hideText, standard.closeText],
])("reads the front banner's link %s", (link, target, canHide, hideText, closeText) => {
  expect(readFrontLink(link)).toEqual({ target, canHide, hideText, closeText });
});
