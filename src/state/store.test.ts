// @vitest-environment jsdom
import { setFlagsFromString } from "node:v8";
import { runInNewContext } from "node:vm";
import { act, useReducer } from "react";
import { expect, test } from "vitest";
import { renderHook } from "@/platform/renderHook.fixture";
import { StateProviders } from "@/state/providers.fixture";
import { mockGateway } from "@/state/slices/gateway.fixture";
import { clearSearchItemList, onSetSearchItemList } from "@/state/slices/searchItemList";
import { store, useAppSelector } from "@/state/store";

setFlagsFromString("--expose-gc");
const collectGarbage: () => void = runInNewContext("gc");

test("useAppSelector does not keep replaced state in memory", async () => {
  const shown = renderHook(() => {
    useAppSelector((state) => state.filterSlice.open);
    return useReducer((count: number) => count + 1, 0);
  }, StateProviders);
  const redraw = () => act(() => shown.at(-1)?.[1]());

  mockGateway({ discoverySearchItems: () => ({ result: { items: [{ id: "1" }] } }) });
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
