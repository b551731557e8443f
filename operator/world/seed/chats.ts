import type { Chat, ChatContents, ChatRoom } from "../chats";
import { paidNotice } from "../chatting";
import { MINUTE } from "../durations";
import { serialId } from "../ids";
import type { Item } from "../items";
import type { Purchase } from "../purchases";
import { BUYER_ID, SELLER_ID } from "./people";

/** Conversations before a purchase. */
const CONVERSATIONS: readonly (readonly [speaker: "buyer" | "seller", text: string])[][] = [
  [
    ["buyer", "안녕하세요! 상품 아직 있나요?"],
    ["seller", "네, 있습니다. 상태도 사진 그대로예요."],
    ["buyer", "가까이에서 찍은 사진을 하나 더 볼 수 있을까요?"],
    ["seller", "그럼요. 저녁에 찍어서 보내 드릴게요."],
  ],
  [
    ["buyer", "혹시 구성품도 모두 같이 오나요?"],
    ["seller", "네, 설명에 적은 구성품은 모두 드려요."],
  ],
  [
    ["buyer", "오늘 결제하면 언제 보내 주시나요?"],
    ["seller", "내일 오전에 바로 보내겠습니다."],
    ["buyer", "감사합니다 :)"],
  ],
];

const THANK_YOU_MESSAGES = [
  "결제 확인했습니다. 잘 부탁드려요.",
  "구매해 주셔서 감사합니다!",
  "감사합니다. 궁금한 점 있으면 편하게 말씀 주세요.",
  "결제해 주셔서 고맙습니다. 예쁘게 써 주세요 :)",
];

/**
 * Creates a chat for each purchase of the prepared buyer and seller. In every fourth one, the buyer has an unread
 * message.
 */
export function seedChats(purchases: Purchase[], items: Item[]): ChatRoom[] {
  let messages = 0;
  const shown = purchases.flatMap((purchase) => {
    const item = items.find(({ id }) => id === purchase.itemId);
    const isPrepared = purchase.buyerId === BUYER_ID || [purchase.buyerId, item?.sellerId].includes(SELLER_ID);
    return item && isPrepared ? { purchase, item } : [];
  });

  return shown.map(({ purchase, item }, index) => {
    const { id: purchaseId, buyerId, createdAt, paidAt } = purchase;
    const { sellerId } = item;
    const conversation = CONVERSATIONS[index % CONVERSATIONS.length] ?? [];

    function chat(senderId: string, contents: ChatContents, sentAt: number): Chat {
      messages += 1;
      return { idx: messages, id: serialId("MG", messages), senderId, contents, sentAt };
    }
    const chats = conversation.map(([speaker, text], line) =>
      chat(speaker === "buyer" ? buyerId : sellerId, { type: "text", text }, createdAt - (30 - 3 * line) * MINUTE),
    );
    if (paidAt) {
      const text = THANK_YOU_MESSAGES[index % THANK_YOU_MESSAGES.length] ?? "";
      chats.push(chat(buyerId, paidNotice(purchase, item), paidAt), chat(sellerId, { type: "text", text }, paidAt));
    }

    const readUpTo = index % 4 === 0 ? messages - 1 : messages;
    return {
      id: serialId("CR", index + 1),
      idx: index + 1,
      purchaseId,
      buyerId,
      sellerId,
      chats,
      presentUserIds: new Set(),
      readUpTo: { [buyerId]: readUpTo, [sellerId]: messages },
      deletedUpTo: {},
    };
  });
}
