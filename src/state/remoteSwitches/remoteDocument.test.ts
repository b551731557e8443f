// @vitest-environment jsdom
import { createStore } from "jotai";
import { expect, test } from "vitest";
import { remoteDocument } from "@/state/remoteSwitches/remoteDocument";

test("null counts as a missing field at any depth", () => {
  const [documentAtom, writeOnlyAtom] = remoteDocument({});
  const store = createStore();
  store.set(writeOnlyAtom, { links: null, banner: { title: "새 소식", notices: null } });
  expect(store.get(documentAtom)).toStrictEqual({ banner: { title: "새 소식" } });
});
