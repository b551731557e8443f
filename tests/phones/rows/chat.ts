import { expect } from "@playwright/test";
import { KEYBOARD_HEIGHT } from "../native/keyboard";
import { pick } from "../pick";
import type { Rows, Scene } from "../table";

const HOME_INDICATOR = 34;
export const roomOf = ({ shop, me }: Scene) => pick(shop.chatRooms.all, ({ buyerId }) => buyerId === me);

export function keysOfRoom(scene: Scene) {
  const room = roomOf(scene);
  return {
    chatRoomId: room.id,
    chatRoomIdx: room.idx,
    firebaseId: `${room.buyerId}-${room.purchaseId}-${room.sellerId}`,
  };
}

async function write(scene: Scene) {
  const { phone, me } = scene;
  await lookAway(scene);
  const atRest = await phone.bottomOf("보내기");
  await phone.type("메세지를 작성해 주세요.", "잘 받았습니다");
  // The input sits on the keyboard.
  expect(atRest - (await phone.bottomOf("보내기"))).toBe(KEYBOARD_HEIGHT - HOME_INDICATOR);
  await phone.tap("보내기");
  await phone.find(/읽지 않은 사람/);
  await phone.tap("뒤로 가기");
  await phone.until(() => !roomOf(scene).presentIds.has(me), "the server to learn that the room was left");
}

async function sendPhotos(scene: Scene) {
  const { phone } = scene;
  const addresses = () =>
    roomOf(scene).chats.flatMap(({ contents }) => (contents.type === "image" ? contents.address : []));
  await phone.tap("사진 1");
  await phone.tap("보내기");
  await phone.find("나의 사진 크게 보기");

  await phone.tap("사진 보내기");
  await phone.tap("사진 찍기");
  await phone.gone("사진 선택");
  expect(addresses()).toHaveLength(2);
  for (const address of addresses()) expectKeptFromMonitoring(scene, address);
}

/** The service's library notes each request as it starts, and is told at its end whether to keep it. */
function expectKeptFromMonitoring({ phone }: Scene, address: string) {
  const [key] = phone.callsOf("startResource").find(([, method, url]) => method === "PUT" && url === address) ?? [];
  const ends = phone.callsOf("stopResource");
  expect(ends.find(([ended]) => ended === key)?.[4]).toEqual({ "_dd.resource.drop_resource": true });

  const kept = JSON.stringify(ends.filter(([ended]) => ended !== key));
  expect(kept).toContain("chattingSendChat");
  expect(kept).not.toContain(address);
}

/** What is said while the app lies in the background stays unread, whoever enters the room meanwhile. */
async function lookAway(scene: Scene) {
  const { phone, shop, me } = scene;
  const room = roomOf(scene);
  if (phone.isAndroid) phone.device.emit("appStateFocusChange", false);
  else phone.device.emit("appStateDidChange", { app_state: "inactive" });
  await phone.moveTo("background");
  shop.outside.realtime.set(`/chat/${keysOfRoom(scene).firebaseId}/last/joinedUserId`, room.sellerId);
  await phone.wait(2000);
  expect(room.presentIds.has(me)).toBe(false);

  await phone.moveTo("active");
  await phone.until(() => room.presentIds.has(me), "the room to be entered again");
}

export const rows: Rows = {
  routes: {
    ScreenChatRoomList: { shows: "한남동옷장" },
    ScreenChatRoom: { given: keysOfRoom, shows: "구매 정보 보기", use: write },
    ScreenChatImageGallery: { over: "ScreenChatRoom", taps: ["사진 보내기"], shows: "사진 선택", use: sendPhotos },
  },
  bottomModals: { ChatRoomOption: { over: "ScreenChatRoom", taps: ["더보기"], shows: "채팅방 나가기" } },
};
