import { expect } from "@playwright/test";
import { KEYBOARD_HEIGHT } from "../native/keyboard";
import { pick } from "../pick";
import type { Rows, Scene } from "../table";

const HOME_INDICATOR = 34;
const roomOf = ({ shop, me }: Scene) => pick(shop.chatRooms.all, ({ buyerId }) => buyerId === me);

function keysOfRoom(scene: Scene) {
  const room = roomOf(scene);
  return {
    chatRoomId: room.id,
    chatRoomIdx: room.idx,
    firebaseId: `${room.buyerId}-${room.purchaseId}-${room.sellerId}`,
  };
}

async function write(scene: Scene) {
  const { phone, me } = scene;
  const atRest = await phone.bottomOf("보내기");
  await phone.type("메세지를 작성해 주세요.", "잘 받았습니다");
  expect(atRest - (await phone.bottomOf("보내기"))).toBeGreaterThanOrEqual(KEYBOARD_HEIGHT - HOME_INDICATOR);
  await phone.tap("보내기");
  await phone.find(/읽지 않은 사람/);
  await phone.tap("뒤로 가기");
  await phone.until(() => !roomOf(scene).presentIds.has(me), "the server to learn that the room was left");
}

async function sendPhoto(scene: Scene) {
  await scene.phone.tap("사진 1");
  await scene.phone.tap("보내기");
  await scene.phone.find("사진 크게 보기");
  expect(roomOf(scene).chats.at(-1)?.contents.type).toBe("image");
}

export const rows: Rows = {
  routes: {
    ScreenChatRoomList: { shows: "한남동옷장" },
    ScreenChatRoom: { given: keysOfRoom, shows: "구매 정보 보기", use: write },
    ScreenChatImageGallery: { over: "ScreenChatRoom", taps: ["사진 보내기"], shows: "사진 선택", use: sendPhoto },
  },
  bottomModals: { ChatRoomOption: { over: "ScreenChatRoom", taps: ["더보기"], shows: "채팅방 나가기" } },
};
