import type { LocalWorld } from "../../operator/localWorld";
import { expect, test } from "./fixtures";
import { hosts } from "./hosts";
import { idOf, type Person } from "./operator";
import type { Phone, Wording } from "./Phone";
import { table } from "./table";

const ENDED = "로그인이 만료되었습니다.";
/** The session's end is refused and reported on purpose. */
const OF_THE_END = /^(Refused|Sent to monitoring: (?!message: failed to draw))/;

/** Text that is being sent when the app learns that the session has ended. */
interface Case {
  how: "expired" | "revoked";
  screen: "ScreenMomentDetail" | "ScreenChatRoom";
  field: string;
  send: Wording;
  /** What the user presses after the sign-in. */
  sendAgain: Wording[];
  sent: (shop: LocalWorld) => number;
}

const TEXT = "정말 예뻐요";

const cases: Record<string, Case> = {
  "a comment": {
    how: "expired",
    screen: "ScreenMomentDetail",
    field: "댓글을 입력해 주세요.",
    send: "등록",
    sendAgain: ["댓글을 입력해 주세요.", "등록"],
    sent: ({ comments }) => comments.all.filter(({ content }) => content === TEXT).length,
  },
  "a chat message": {
    how: "revoked",
    screen: "ScreenChatRoom",
    field: "메세지를 작성해 주세요.",
    send: "보내기",
    sendAgain: ["전송 실패", "재전송"],
    sent: ({ chatRooms }) => JSON.stringify(chatRooms.all.map(({ chats }) => chats)).split(TEXT).length - 1,
  },
};

async function open(phone: Phone, shop: LocalWorld, person: Person, name: string) {
  const row = table.find((entry) => entry.kind === "routes" && entry.name === name)?.row;
  const given = typeof row?.given === "function" ? row.given({ shop, me: idOf(shop, person), phone }) : row?.given;
  await phone.untilStarted();
  hosts.routes.open(phone, name as never, phone.device.inside(given) as never);
  await phone.until(() => hosts.routes.isOpen(phone, name as never), `${name} to open`);
}

for (const [name, { how, screen, field, send, sendAgain, sent }] of Object.entries(cases)) {
  test(`${name} outlasts the session's end, and can be sent once the same user has signed in`, async ({
    launch,
    shop,
  }) => {
    const phone = launch("buyer");
    await open(phone, shop, "buyer", screen);
    await phone.tap(field);
    await phone.type(field, TEXT);
    shop.sessions.endAll(how);
    await phone.tap(send);
    await phone.find(ENDED);
    expect(sent(shop)).toBe(0);

    await phone.tap(/네이버/);
    await phone.gone(ENDED);
    for (const wording of sendAgain) await phone.tap(wording);
    await phone.until(() => sent(shop) > 0, "the text to arrive");
    expect(sent(shop)).toBe(1);
    expect(phone.device.faults.splice(0).filter((fault) => !OF_THE_END.test(fault))).toEqual([]);
  });
}

test("another user who signs in finds nothing of the one whose session has ended", async ({ launch, shop }) => {
  const phone = launch("seller");
  await open(phone, shop, "seller", "ScreenItemDraft");
  shop.sessions.endAll();
  await phone.type("가격 (배송비 포함)", "1,250,000");
  await phone.find(ENDED);
  await phone.tap(/네이버/);
  await phone.gone(ENDED);
  expect(phone.navigation.getCurrentRoute()?.name).toBe("ScreenHome");
  expect(shop.items.all.some(({ price }) => price === 1_250_000)).toBe(false);
  expect(phone.device.faults.splice(0).filter((fault) => !OF_THE_END.test(fault))).toEqual([]);
});
