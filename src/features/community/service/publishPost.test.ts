// @vitest-environment jsdom
import { expect, test } from "vitest";
import { type Fault, startShop } from "@/api/graphql/shop.fixture";
import { publishPost } from "@/features/community/service/publishPost";
import { userVar } from "@/state/user/session";
import { BUYER_ID } from "../../../../operator/world/seed/people";
import { storePicture } from "../../../../operator/world/uploads";

const PHOTO = "IM0000000001";

async function openForm() {
  const { world, injectFault } = await startShop(BUYER_ID);
  userVar({ id: BUYER_ID });
  const target = { imageType: "ITEM_EXTRA", targetType: "REVIEW", targetId: "" } as const;
  const upload = world.uploads.add({ id: PHOTO, ownerId: BUYER_ID, ...target });
  storePicture(world, upload, new Blob(), new Uint8Array());
  // Reads every post in the simulated server, so a duplicate with the same photo would appear as a
  // second text.
  const textsWithPhoto = () =>
    world.posts.all.filter(({ images }) => images.some(({ id }) => id === PHOTO)).map(({ content }) => content);
  return { injectFault, textsWithPhoto, submit: (content: string) => publishPost({ content, imageIds: [PHOTO] }) };
}

const SEND_POST = "upsertPost(";
const LIST_POSTS = "userListPosts(";

// With only the answer lost, `sendNewPost` finds the post by its photo and the first try returns
// its id. If the list request is lost too, the first try fails although the post exists, and the
// second has to find and update it. In the last two rows nothing is stored before the second try.
test.each<[isPublishedAtOnce: boolean, ...faults: [field: string, fault: Fault][]]>([
  [true, [SEND_POST, "answer lost"]],
  [false, [SEND_POST, "answer lost"], [LIST_POSTS, "request lost"]],
  [false, [SEND_POST, "request lost"]],
  [false, [SEND_POST, "server fails"]],
])(
  "a new post is published once, with its latest text (found after the first try: %s) after %j %j",
  async (isPublished, ...faults) => {
    const { injectFault, textsWithPhoto, submit } = await openForm();
    for (const fault of faults) injectFault(...fault);
    expect(Boolean(await submit("첫눈"))).toBe(isPublished);
    // The changed text shows that a retry updates the stored post, instead of returning its id
    // with the old content.
    if (!isPublished) expect(await submit("첫눈 오는 날")).toBeTruthy();
    expect(textsWithPhoto()).toEqual([isPublished ? "첫눈" : "첫눈 오는 날"]);
  },
);
