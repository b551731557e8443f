// @vitest-environment jsdom
import { act } from "react";
import { expect, test } from "vitest";
import { startShop } from "@/api/graphql/shop.fixture";
import { useBottomContentOrderType } from "@/features/checkout/orderType/useBottomContentOrderType";
import { createPurchase } from "@/features/items/buying";
import { renderNavigators } from "@/navigation/navigators/navigators.fixture";
import { handleChatPurchase } from "@/state/messages/chat";
import { EnumBottomModalCategory, handleOpenBottomModal } from "@/ui/overlay/bottomModal/bottomModal";
import { toastVar } from "@/ui/overlay/toast/toast";
import { openRoom, sendChat } from "../../../../operator/world/chatting";
import { BUYER_ID } from "../../../../operator/world/seed/people";

const closeThen = (followUp: () => unknown) => () => void followUp();

let sheet: ReturnType<typeof useBottomContentOrderType>;

function Page() {
  sheet = useBottomContentOrderType({ close: () => () => {}, closeThen, closeAnimationStart: false });
  return null;
}

test("a buyer who has chatted can start a direct trade, also after an answer was lost", async () => {
  const { world, injectFault } = await startShop(BUYER_ID);
  const buyer = world.users.getOrThrow(BUYER_ID);
  const item = world.items.all.find(
    ({ status, transactionType, sellerId }) =>
      status === "PUBLISHED" && transactionType === "DIRECT" && sellerId !== BUYER_ID,
  );
  const purchase = await createPurchase(item?.id ?? "");
  sendChat(world, openRoom(world, buyer, purchase.id), buyer, { type: "text", text: "내일 뵐 수 있을까요?" });
  handleChatPurchase(purchase);
  handleOpenBottomModal(EnumBottomModalCategory.OrderType, () => undefined, "ScreenChatRoom");

  const navigation = renderNavigators({ ScreenProductDetail: Page });
  act(() => navigation.navigate("ScreenProductDetail", { id: purchase.item.id }));
  act(() => sheet.setChosen("DIRECT"));
  injectFault("buyerGetPurchase", "answer lost");
  await act(() => sheet.confirm());
  expect(toastVar().text).toContain("네트워크 상태를 확인");
  await act(() => sheet.confirm());
  await expect.poll(() => navigation.getCurrentRoute()?.name).toBe("ScreenPurchase");
});
