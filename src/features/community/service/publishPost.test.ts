// @vitest-environment jsdom
import { expect, test } from "vitest";
import { type Fault, serveShop } from "@/api/graphql/shop.fixture";
import { publishPost } from "@/features/community/service/publishPost";
import { userVar } from "@/state/person/session";
import { BUYER_ID } from "../../../../operator/world/seed/people";
import { storePicture } from "../../../../operator/world/uploads";

const PHOTO = "IM0000000001";

async function openForm() {
  const { world, disturb } = await serveShop(BUYER_ID);
  userVar({ id: BUYER_ID });
  const target = { imageType: "ITEM_EXTRA", targetType: "REVIEW", targetId: "" } as const;
  const upload = world.uploads.add({ id: PHOTO, ownerId: BUYER_ID, ...target });
  storePicture(world, upload, new Blob(), new Uint8Array());
  const textsWithPhoto = () =>
    world.posts.all.filter(({ images }) => images.some(({ id }) => id === PHOTO)).map(({ content }) => content);
  return { disturb, textsWithPhoto, submit: (content: string) => publishPost({ content, imageIds: [PHOTO] }) };
}

const SEND = "upsertPost(";
const LOOK = "ListPhotosOfPosts";

test.each<[isPublishedAtOnce: boolean, ...faults: [field: string, fault: Fault][]]>([
  [true, [SEND, "answer lost"]],
  [false, [SEND, "answer lost"], [LOOK, "request lost"]],
  [false, [SEND, "request lost"]],
  [false, [SEND, "server fails"]],
])(
  "a new post appears once, in its last wording: published at once %s, after %j %j",
  async (isPublished, ...faults) => {
    const { disturb, textsWithPhoto, submit } = await openForm();
    for (const fault of faults) disturb(...fault);
    expect(Boolean(await submit("첫눈"))).toBe(isPublished);
    if (!isPublished) expect(await submit("첫눈 오는 날")).toBeTruthy();
    expect(textsWithPhoto()).toEqual([isPublished ? "첫눈" : "첫눈 오는 날"]);
  },
);
