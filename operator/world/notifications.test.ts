/*
 * Checks who is notified of new items and comments, and tells entries of the notification list
 * apart from pushes. Each test gets its own world from listenAsBuyer, which records pushes instead
 * of sending them.
 */
import { expect, test } from "vitest";
import { createWorld } from "../localWorld";
import { notifyKeywordMatches } from "./keywordAlarms";
import type { Push } from "./outsideServices";
import { writeComment } from "./posts";
import { BUYER_ID, SELLER_ID } from "./seed/people";
import { announceNewItem } from "./selling";

function listenAsBuyer() {
  const world = createWorld();
  const pushes: Push[] = [];
  // The array's push returns its new length, which serves as the number that the world's push has
  // to return.
  world.outside.push = (push) => pushes.push(push);
  // Without a push token, notify adds the entry but returns before pushing.
  const account = Object.assign(world.accounts.getOrThrow(BUYER_ID), { pushToken: "phone" });
  const before = world.notifications.size;
  return { world, account, pushes, entries: () => world.notifications.all.slice(before) };
}

test.each([
  ["both on", true, true, 1, 1],
  ["the person's switch off", true, false, 1, 0],
  ["the keyword's bell off", false, true, 0, 0],
])(
  "notifies once of a new item that matches two keywords, with %s",
  (_name, isAlertEnabled, isSwitchedOn, entryCount, pushCount) => {
    const { world, account, pushes, entries } = listenAsBuyer();
    const item = world.items.getOrThrow("IT0000000003");
    account.alerts.keyword = isSwitchedOn;
    // Gives every alarm the same matching keyword, so a user with several alarms would be notified
    // repeatedly if users were not remembered.
    for (const alarm of world.keywordAlarms.all) Object.assign(alarm, { keyword: item.name, isAlertEnabled });

    notifyKeywordMatches(world, item);
    expect([entries().length, pushes.length]).toEqual([entryCount, pushCount]);
  },
);

test("notifies a seller's followers, but nobody else, of a new item", () => {
  const { world, account, pushes } = listenAsBuyer();
  const item = world.items.getOrThrow("IT0000000003");
  const { followedSellerIds } = world.users.getOrThrow(account.id);
  // Silences keyword pushes, so a recorded push cannot come from an alarm.
  account.alerts.keyword = false;

  // The buyer may already follow this seller, so the first announcement needs the id removed.
  followedSellerIds.delete(item.sellerId);
  announceNewItem(world, item);
  expect(pushes).toEqual([]);
  followedSellerIds.add(item.sellerId);
  announceNewItem(world, item);
  expect(pushes).toMatchObject([{ message: { data: { deeplink: `vesk://items/${item.id}` } } }]);
});

test("notifies the author of a post of comments by others", () => {
  const { world, pushes } = listenAsBuyer();
  const postId = world.posts.all.find(({ authorId, status }) => authorId === BUYER_ID && status === "PUBLISHED")?.id;

  writeComment(world, world.users.getOrThrow(BUYER_ID), postId ?? "", "제 글이에요");
  const { id } = writeComment(world, world.users.getOrThrow(SELLER_ID), postId ?? "", "멋져요");
  // The array must match in length too: the author's own comment, written first, has caused no
  // push.
  expect(pushes).toMatchObject([
    { device: "phone", message: { data: { deeplink: `vesk://vesk-moment/posts/${postId}/comments/${id}` } } },
  ]);
});
