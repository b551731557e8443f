// @vitest-environment jsdom
import { expect, test, vi } from "vitest";
import { startShop } from "@/api/graphql/shop.fixture";
import { useFeedPosts } from "@/features/community/feed/useFeedPosts";
import { eventually } from "@/platform/eventually.fixture";
import { renderHook } from "@/platform/renderHook.fixture";
import { needPostsRefresh } from "@/state/messages/community";
import { StateProviders } from "@/state/providers.fixture";
import { BUYER_ID } from "../../../../operator/world/seed/people";

const logEvent = vi.hoisted(() => vi.fn());
vi.mock("@/analytics/useLogEvent", () => ({ useLogEvent: () => logEvent }));

test("the result of a feed that opens after a sign-in is logged once, although it loads twice", async () => {
  await startShop(BUYER_ID);
  needPostsRefresh(true);
  renderHook(useFeedPosts, StateProviders);
  await eventually(() => expect(needPostsRefresh()).toBe(false));
  expect(logEvent).toHaveBeenCalledOnce();
});
