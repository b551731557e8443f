import { expect, it, test } from "vitest";
import { withoutCredentials } from "@/platform/monitoring/withoutCredentials";
import { reportableCall } from "./reportable";

const address = "https://uploads.example/photo?signature=abc";

test.each<[name: string, entry: object, reply: object, reported: object]>([
  [
    "an upload's address",
    { uploaderCreatePreSignedUrl: { imageTargetResourceType: 0 } },
    { results: [{ uploaderCreatePreSignedUrl: { preSignedUrl: address, imageId: "7" } }] },
    {
      request: { uploaderCreatePreSignedUrl: { imageTargetResourceType: 0 } },
      result: { uploaderCreatePreSignedUrl: { imageId: "7" } },
    },
  ],
  [
    "the address that a sent picture names",
    { chattingSendChat: { content: address, chatRoomIdx: 3, chatType: 1, imageId: "7" } },
    { results: [{ chattingSendChat: { success: true } }] },
    {
      request: { chattingSendChat: { chatRoomIdx: 3, chatType: 1, imageId: "7" } },
      result: { chattingSendChat: { success: true } },
    },
  ],
  [
    "the addresses in a room's messages, but no page cursor",
    { chattingListChats: { chatRoomIdx: 3, nextToken: { value: "p2" } } },
    { results: [{ chattingListChats: { chats: [{ idx: 1, chatType: "IMAGE", content: address }] } }, { other: 1 }] },
    {
      request: { chattingListChats: { chatRoomIdx: 3, nextToken: { value: "p2" } } },
      result: { chattingListChats: { chats: [{ idx: 1, chatType: "IMAGE" }] } },
    },
  ],
  [
    "nothing of a failed call",
    { userCouponIsNew: {} },
    { errors: [{}] },
    { request: { userCouponIsNew: {} }, result: {} },
  ],
])("reports a call without %s", (_, entry, reply, reported) => {
  expect(reportableCall(JSON.stringify(entry), JSON.stringify(reply))).toEqual(reported);
});

it("has nothing to report of a request without entry and reply, and fails on other text", () => {
  expect(reportableCall()).toEqual({ request: {}, result: {} });
  expect(() => reportableCall("{}", "<html>")).toThrow();
});

test.each([
  { signInWithApple: { idToken: "x", nonce: "x", code: "x", osType: "IOS" } },
  { signInWithNaver: { naverAccessToken: "x", osType: "IOS" } },
  { signInWithKakao: { kakaoAccessToken: "x", osType: "IOS" } },
  { signUpInput: { iamportCertificationToken: "x", imp_uid: "x", impUid: "x", osType: "IOS" } },
])("drops what signs a person in: %j", (variables) => {
  const [name = ""] = Object.keys(variables);
  expect(withoutCredentials(variables)).toEqual({ [name]: { osType: "IOS" } });
});
