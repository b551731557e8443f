// @vitest-environment jsdom
import { useAtomValue, useSetAtom } from "jotai";
import { act } from "react";
import { expect, test, vi } from "vitest";
import { postToCafe } from "@/features/cafe/postToCafe";
import { oradelCafeShareValueAtom, writeOnlyUpdateOradelCafeShareValueAtom } from "@/features/cafe/shareValue";
import { useCafePosting } from "@/features/cafe/useCafePosting";
import { renderHook } from "@/platform/renderHook.fixture";

vi.mock("@/features/cafe/postToCafe", () => ({ postToCafe: vi.fn() }));
vi.mock("@/features/signIn/providers", () => ({
  onNaverLogin: (then: (tokens: object) => unknown) => then({ accessToken: "T" }),
}));
vi.mock("@/ui/overlay/layer/useWatchScreen", () => ({ useWatchScreen: () => () => () => false }));

const bag = { title: "bag", contents: "<p>bag</p>" };
const shoes = { title: "shoes", contents: "<p>shoes</p>" };

test.each([
  { next: undefined, kept: { title: "", contents: "" } },
  { next: shoes, kept: shoes },
])("after a post is published, $kept is left if $next was prepared in the meantime", async ({ next, kept }) => {
  let answer = (_address: string) => {};
  vi.mocked(postToCafe).mockReturnValue(new Promise((resolve) => (answer = resolve)));
  const shown = renderHook(() => ({
    post: useAtomValue(oradelCafeShareValueAtom),
    prepare: useSetAtom(writeOnlyUpdateOradelCafeShareValueAtom),
    publish: useCafePosting(),
  }));
  act(() => shown.at(-1)?.prepare(bag));
  const published = shown.at(-1)?.publish({ clubId: "1", menuId: "2", url: "https://cafe.example" });
  if (next) act(() => shown.at(-1)?.prepare(next));
  await act(async () => {
    answer("https://cafe.example/1");
    await published;
  });
  expect(shown.at(-1)?.post).toEqual(kept);
});
