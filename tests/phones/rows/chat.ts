import { expect } from "@playwright/test";
import { findOrThrow } from "../findOrThrow";
import { KEYBOARD_HEIGHT } from "../native/keyboard";
import type { Rows, Scene } from "../table";

const HOME_INDICATOR = 34;
export const findRoom = ({ shop, me }: Scene) => findOrThrow(shop.chatRooms.all, ({ buyerId }) => buyerId === me);

export function getRoomParams(scene: Scene) {
  const room = findRoom(scene);
  return {
    chatRoomId: room.id,
    chatRoomIdx: room.idx,
    firebaseId: `${room.buyerId}-${room.purchaseId}-${room.sellerId}`,
  };
}

async function write(scene: Scene) {
  const { phone, me } = scene;
  await visitBackground(scene);
  const atRest = await phone.bottomOf("보내기");
  await phone.type("메세지를 작성해 주세요.", "잘 받았습니다");
  // The input moves up by the height of the keyboard.
  expect(atRest - (await phone.bottomOf("보내기"))).toBe(KEYBOARD_HEIGHT - HOME_INDICATOR);
  await phone.tap("보내기");
  await phone.find(/읽지 않은 사람/);
  await phone.tap("뒤로 가기");
  await phone.waitUntil(
    () => !findRoom(scene).presentUserIds.has(me),
    "the server to know that the user has left the room",
  );
}

async function sendPhotos(scene: Scene) {
  const { phone } = scene;
  const addresses = () =>
    findRoom(scene).chats.flatMap(({ contents }) => (contents.type === "image" ? contents.address : []));
  await phone.tap("사진 1");
  await phone.tap("보내기");
  await phone.find("나의 사진 크게 보기");

  await phone.tap("사진 보내기");
  await phone.tap("사진 찍기");
  await phone.waitUntilGone("사진 선택");
  expect(addresses()).toHaveLength(2);
  for (const address of addresses()) expectKeptFromMonitoring(scene, address);
}

/** Monitoring records each request when it starts. At its end, the app must mark uploads to be dropped. */
function expectKeptFromMonitoring({ phone }: Scene, address: string) {
  const [key] = phone.callsOf("startResource").find(([, method, url]) => method === "PUT" && url === address) ?? [];
  const ends = phone.callsOf("stopResource");
  expect(ends.find(([ended]) => ended === key)?.[4]).toEqual({ "_dd.resource.drop_resource": true });

  const kept = JSON.stringify(ends.filter(([ended]) => ended !== key));
  expect(kept).toContain("chattingSendChat");
  expect(kept).not.toContain(address);
}

/** Checks that the user leaves the room while the app is in the background, even if the other user enters it. */
async function visitBackground(scene: Scene) {
  const { phone, shop, me } = scene;
  const room = findRoom(scene);
  if (phone.isAndroid) phone.device.emit("appStateFocusChange", false);
  else phone.device.emit("appStateDidChange", { app_state: "inactive" });
  await phone.moveTo("background");
  shop.outside.realtime.set(`/chat/${getRoomParams(scene).firebaseId}/last/joinedUserId`, room.sellerId);
  await phone.wait(2000);
  expect(room.presentUserIds.has(me)).toBe(false);

  await phone.moveTo("active");
  await phone.waitUntil(() => room.presentUserIds.has(me), "the room to be entered again");
}

export const rows: Rows = {
  routes: {
    ScreenChatRoomList: { shows: "한남동옷장" },
    ScreenChatRoom: { params: getRoomParams, shows: "구매 정보 보기", interact: write },
    ScreenChatImageGallery: {
      openedFrom: "ScreenChatRoom",
      taps: ["사진 보내기"],
      shows: "사진 선택",
      interact: sendPhotos,
    },
  },
  bottomModals: { ChatRoomOption: { openedFrom: "ScreenChatRoom", taps: ["더보기"], shows: "채팅방 나가기" } },
};
