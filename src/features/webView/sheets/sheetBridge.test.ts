// @vitest-environment jsdom
import { expect, test, vi } from "vitest";
import { createPermit } from "@/features/webView/page/usePagePermit";
import { receiveSheetMessage } from "@/features/webView/sheets/sheetBridge";
import { WEB_URL } from "@/navigation/links/webPages";

const OUTSIDE = "https://outside.example/";
const toSearch = { key: "MOVESCREEN", stack: "StackSearch" };

test.each<[sender: string, message: { key: string }, moves: object]>([
  [WEB_URL, toSearch, { untouched: 1, touched: 1, covered: 0 }],
  [OUTSIDE, toSearch, { untouched: 0, touched: 0, covered: 0 }],
  [OUTSIDE, { key: "LANDING" }, { untouched: 0, touched: 1, covered: 0 }],
])("%s in a sheet sends %o, and the app navigates this often: %o", async (pageAddress, message, moves) => {
  async function countMoves(isTopLayer: boolean, isTouched: boolean) {
    const navigation = { dispatch: vi.fn() };
    const permit = createPermit(isTouched);
    const host = { isTopLayer: () => isTopLayer, permit, navigation, routeDeepLink: vi.fn(), closeModal: vi.fn() };
    await receiveSheetMessage({ text: JSON.stringify(message), pageAddress }, host);
    return navigation.dispatch.mock.calls.length;
  }
  const untouched = await countMoves(true, false);
  expect({ untouched, touched: await countMoves(true, true), covered: await countMoves(false, true) }).toEqual(moves);
});
