import { expect, it, test } from "vitest";
import { removePrivateData } from "@/platform/monitoring/removePrivateData";
import { toReportableCall } from "./reportable";

const address = "https://uploads.example/photo?signature=abc";

test.each<[name: string, entry: object, reply: object, reported: object]>([
  [
    "an upload URL",
    { uploaderCreatePreSignedUrl: { imageTargetResourceType: 0 } },
    { results: [{ uploaderCreatePreSignedUrl: { preSignedUrl: address, imageId: "7" } }] },
    {
      request: { uploaderCreatePreSignedUrl: { imageTargetResourceType: 0 } },
      result: { uploaderCreatePreSignedUrl: { imageId: "7" } },
    },
  ],
  [
    "the URL of a sent image",
    { chattingSendChat: { content: address, chatRoomIdx: 3, chatType: 1, imageId: "7" } },
    { results: [{ chattingSendChat: { success: true } }] },
    {
      request: { chattingSendChat: { chatRoomIdx: 3, chatType: 1, imageId: "7" } },
      result: { chattingSendChat: { success: true } },
    },
  ],
  [
    "the texts and image URLs in a room's messages, but with its page token",
    { chattingListChats: { chatRoomIdx: 3, nextToken: { value: "p2" } } },
    {
      results: [
        {
          chattingListChats: {
            chats: [
              { idx: 2, senderId: "UR1", content: "안녕하세요" },
              { idx: 1, chatType: "IMAGE", content: address },
            ],
          },
        },
        { other: 1 },
      ],
    },
    {
      request: { chattingListChats: { chatRoomIdx: 3, nextToken: { value: "p2" } } },
      result: {
        chattingListChats: {
          chats: [
            { idx: 2, senderId: "UR1" },
            { idx: 1, chatType: "IMAGE" },
          ],
        },
      },
    },
  ],
  [
    "a result if the call failed",
    { userCouponIsNew: {} },
    { errors: [{}] },
    { request: { userCouponIsNew: {} }, result: {} },
  ],
])("reports a call without %s", (_, entry, reply, reported) => {
  expect(toReportableCall(JSON.stringify(entry), JSON.stringify(reply))).toEqual(reported);
});

it("returns empty objects without arguments, and throws for a text that is not JSON", () => {
  expect(toReportableCall()).toEqual({ request: {}, result: {} });
  expect(() => toReportableCall("{}", "<html>")).toThrow();
});

test.each([
  { signInWithApple: { idToken: "x", nonce: "x", code: "x", osType: "IOS" } },
  { signInWithNaver: { naverAccessToken: "x", osType: "IOS" } },
  { signInWithKakao: { kakaoAccessToken: "x", osType: "IOS" } },
  { signUpInput: { iamportCertificationToken: "x", imp_uid: "x", impUid: "x", osType: "IOS" } },
])("removes sign-in credentials: %j", (variables) => {
  const [name = ""] = Object.keys(variables);
  expect(removePrivateData(variables)).toEqual({ [name]: { osType: "IOS" } });
});
