// @vitest-environment jsdom
import { expect, test } from "vitest";
import { SellingGetItemDetailResult_Item } from "@/api/protocol/selling";
import { withItemFollow } from "./FollowControl";

const page = SellingGetItemDetailResult_Item.create({
  item: { id: "IT1", viewCount: 3, followCount: 7 },
  purchaseId: { value: "PU1" },
});

test.each([
  ["followed", { isFollowed: true }, 8],
  ["unfollowed", { isFollowed: false }, 6],
  ["already followed when the user signs in", { isFollowed: true, followCount: 7 }, 7],
])("for an item that is %s, only the follow state and count change", (_case, change, followCount) => {
  const { isFollowed } = change;
  expect(withItemFollow(page, { itemId: "IT1", ...change })).toEqual({
    ...page,
    item: { ...page.item, isFollowed, followCount },
  });
});
