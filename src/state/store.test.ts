// @vitest-environment jsdom
import { setFlagsFromString } from "node:v8";
import { runInNewContext } from "node:vm";
import { act, useReducer } from "react";
import { expect, test } from "vitest";
import { showHook } from "@/platform/showHook.fixture";
import { Holders } from "@/state/holders.fixture";
import { answerGateway } from "@/state/slices/gateway.fixture";
import { clearSearchItemList, onSetSearchItemList } from "@/state/slices/searchItemList";
import { store, useAppSelector } from "@/state/store";

setFlagsFromString("--expose-gc");
const collectGarbage: () => void = runInNewContext("gc");

test("a screen that reads a part of the state does not keep the rest as it was when it was drawn", async () => {
  const shown = showHook(() => {
    useAppSelector((state) => state.filterSlice.open);
    return useReducer((count: number) => count + 1, 0);
  }, Holders);
  const redraw = () => act(() => shown.at(-1)?.[1]());

  answerGateway({ discoverySearchItems: () => ({ result: { items: [{ id: "1" }] } }) });
  await act(() => store.dispatch(onSetSearchItemList({})));
  const found = new WeakRef(store.getState().searchItemListSlice.data.items);
  expect(found.deref()).toHaveLength(1);
  redraw();
  redraw();

  act(() => void store.dispatch(clearSearchItemList()));
  await new Promise((resolve) => setTimeout(resolve));
  collectGarbage();
  expect(found.deref()).toBeUndefined();
});
