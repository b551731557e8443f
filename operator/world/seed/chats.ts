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
    ["buyer", "모서리 사진을 하나 더 볼 수 있을까요?"],
    ["seller", "그럼요. 저녁에 찍어서 보내 드릴게요."],
  ],
  [
    ["buyer", "혹시 더스트백도 같이 오나요?"],
    ["seller", "네, 더스트백과 개런티 카드 모두 드려요."],
  ],
  [
    ["buyer", "오늘 결제하면 언제 보내 주시나요?"],
    ["seller", "내일 오전에 바로 보내겠습니다."],
    ["buyer", "감사합니다 :)"],
  ],
];

const THANK_YOU_MESSAGES = [
  "결제 확인했습니다. 꼼꼼히 포장해서 보내 드릴게요.",
  "구매해 주셔서 감사합니다!",
  "감사합니다. 궁금한 점 있으면 편하게 말씀 주세요.",
  "입금 확인했어요. 예쁘게 써 주세요 :)",
];

/**
 * Creates a chat for each purchase of the prepared buyer and seller. In every fourth one, the buyer has an unread
 * message.
 */
export function seedChats(purchases: Purchase[], items: Item[]): ChatRoom[] {
  let messages = 0;
  const sellerOf = ({ itemId }: Purchase) => items.find(({ id }) => id === itemId)?.sellerId ?? "";
  const shown = purchases.filter(
    (purchase) => purchase.buyerId === BUYER_ID || [purchase.buyerId, sellerOf(purchase)].includes(SELLER_ID),
  );

  return shown.map((purchase, index) => {
    const { id: purchaseId, buyerId, createdAt, paidAt } = purchase;
    const sellerId = sellerOf(purchase);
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
      chats.push(chat(buyerId, paidNotice(purchase), paidAt), chat(sellerId, { type: "text", text }, paidAt));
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
