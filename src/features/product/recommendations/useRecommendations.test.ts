// @vitest-environment jsdom
import { act } from "react";
import { expect, test, vi } from "vitest";
import { useRecommendations } from "@/features/product/recommendations/useRecommendations";
import { eventually } from "@/platform/eventually.fixture";
import { renderHook } from "@/platform/renderHook.fixture";
import { handleSessionContinued } from "@/session/signOut";
import { mockGateway } from "@/state/slices/gateway.fixture";
import { userVar } from "@/state/user/session";

test("failed recommendations of an item keep their loading state, and show the likes of a user who signs in later", async () => {
  const answerWith = (isFollowed: boolean) =>
    mockGateway({
      sellingListRecommendItems: () => ({ recommendationList: [{ items: [{ id: "IT1", isFollowed }] }] }),
    });
  const likes = () =>
    Object.values(results.at(-1) ?? {}).map(({ recommendItems }) => recommendItems?.items[0]?.isFollowed);

  const refuse = vi.fn(() => {
    throw new Error("Network Error");
  });
  mockGateway({ sellingListRecommendItems: refuse });
  const results = renderHook(() => useRecommendations("IT0"));
  await eventually(() => expect(refuse).toHaveBeenCalledTimes(3));
  await new Promise((resolve) => setTimeout(resolve));
  expect(Object.values(results.at(-1) ?? {}).map(({ loading }) => loading)).toEqual([true, true, true]);
  answerWith(false);
  act(handleSessionContinued);
  await eventually(() => expect(likes()).toEqual([false, false, false]));

  refuse.mockClear();
  mockGateway({ sellingListRecommendItems: refuse });
  act(() => void userVar({ id: "7" }));
  await eventually(() => expect(refuse).toHaveBeenCalledTimes(3));
  answerWith(true);
  act(handleSessionContinued);
  await eventually(() => expect(likes()).toEqual([true, true, true]));
});
