// @vitest-environment jsdom
import { expect, test, vi } from "vitest";
import { receiveSheetMessage } from "@/features/webView/sheets/sheetBridge";
import { WEB_URL } from "@/navigation/links/webPages";

const OUTSIDE = "https://outside.example/";
const toSearch = { key: "MOVESCREEN", stack: "StackSearch" };

test.each<[sender: string, message: { key: string }, moves: { inFront: number; covered: number }]>([
  [WEB_URL, toSearch, { inFront: 1, covered: 0 }],
  [OUTSIDE, toSearch, { inFront: 0, covered: 0 }],
  [OUTSIDE, { key: "LANDING" }, { inFront: 1, covered: 0 }],
])("%s in a sheet sends %o, and the app navigates this often: %o", async (pageAddress, message, moves) => {
  async function countMoves(isTopLayer: boolean) {
    const navigation = { dispatch: vi.fn() };
    const host = { isTopLayer: () => isTopLayer, navigation, routeDeepLink: vi.fn(), closeModal: vi.fn() };
    await receiveSheetMessage({ text: JSON.stringify(message), pageAddress }, host);
    return navigation.dispatch.mock.calls.length;
  }
  expect({ inFront: await countMoves(true), covered: await countMoves(false) }).toEqual(moves);
});
