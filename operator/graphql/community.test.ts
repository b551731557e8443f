/*
 * Checks the daily report limit and the handling of deleted comments and repeated views. Both
 * tests open their own shop and send the app's GraphQL documents as a given user, while posts and
 * comments are prepared directly in the world.
 */
import { expect, test } from "vitest";
import {
  CHECK_AVAILABLE_REPORT_OR_BAN,
  DELETE_MOMENT_COMMENT,
  GET_MOMENT_POST_AND_COMMENTS_DATA,
  REPORT_MOMENT_POST,
} from "@/api/graphql/documents/posts";
import { writeComment, writePost } from "../world/posts";
import { openShop, people } from "./testShop";

test("a user can report ten posts a day", async () => {
  const shop = openShop();
  const send = shop.as("newcomer");
  const refusals = [];
  // Takes one post more than the limit, so that the last report has to be refused.
  for (const { id: targetId } of shop.world.posts.all.slice(0, 11)) {
    refusals.push(Boolean((await send(REPORT_MOMENT_POST, { userBlameArgs: { targetId } })).errors));
  }
  // Index 10 as the first refusal proves both halves: ten reports passed and the eleventh failed.
  expect(refusals.indexOf(true)).toBe(10);
  expect((await send(CHECK_AVAILABLE_REPORT_OR_BAN, {})).data?.checkAvailableReportOrBan).toBe(false);
});

test("a deleted comment with replies stays in the list without its text; a device's view counts once", async () => {
  const shop = openShop();
  const { world } = shop;
  const send = shop.as("buyer");
  const buyer = world.users.getOrThrow(people.buyer);
  const { id: postId } = writePost(world, buyer, { content: "" });
  const answered = writeComment(world, buyer, postId, "질문");
  const alone = writeComment(world, buyer, postId, "혼잣말");
  // Only the first comment gets a reply, so only that one may stay listed after both are deleted.
  writeComment(world, world.users.getOrThrow(people.seller), postId, "대답", answered.id);
  // Both reads send the same deviceId, which is why viewCount must still be 1 after the second.
  const read = () =>
    send(GET_MOMENT_POST_AND_COMMENTS_DATA, {
      getPostArgs: { postId, deviceId: "phone" },
      listCommentsArgs: { targetId: postId },
    });

  await read();
  for (const { id } of [answered, alone]) await send(DELETE_MOMENT_COMMENT, { deleteCommentArgs: { commentId: id } });

  // Only the reply counts as a comment now. It cannot be the representComment, since that must be
  // a main comment.
  expect((await read()).data).toMatchObject({
    getPost: { viewCount: 1, commentCount: 1, representComment: null },
    listMainComments: [{ status: "DELETED", content: "", listSubComments: [{ content: "대답" }] }],
  });
});
