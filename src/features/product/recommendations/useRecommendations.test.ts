// @vitest-environment jsdom
import { act } from "react";
import { expect, test, vi } from "vitest";
import { useRecommendations } from "@/features/product/recommendations/useRecommendations";
import { eventually } from "@/platform/eventually.fixture";
import { renderHook } from "@/platform/renderHook.fixture";
import { handleSessionContinued } from "@/session/signOut";
import { mockGateway } from "@/state/slices/gateway.fixture";
import { userVar } from "@/state/user/session";

test("an item's recommendations show the likes of a user who signs in, even if they fail to load at first", async () => {
  const answerWith = (isFollowed: boolean) =>
    mockGateway({
      sellingListRecommendItems: () => ({ recommendationList: [{ items: [{ id: "IT1", isFollowed }] }] }),
    });
  const likes = () =>
    Object.values(results.at(-1) ?? {}).map(({ recommendItems }) => recommendItems?.items[0]?.isFollowed);

  answerWith(false);
  const results = renderHook(() => useRecommendations("IT0"));
  await eventually(() => expect(likes()).toEqual([false, false, false]));

  const refuse = vi.fn(() => {
    throw new Error("Network Error");
  });
  mockGateway({ sellingListRecommendItems: refuse });
  act(() => void userVar({ id: "7" }));
  await eventually(() => expect(refuse).toHaveBeenCalledTimes(3));
  answerWith(true);
  act(handleSessionContinued);
  await eventually(() => expect(likes()).toEqual([true, true, true]));
});
