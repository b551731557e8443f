// @vitest-environment jsdom
import { getDefaultStore } from "jotai";
import { act, type ComponentType, createRef, type ReactNode } from "react";
import { Text } from "react-native";
import { expect, test, vi } from "vitest";
import { startShop } from "@/api/graphql/shop.fixture";
import { valuesOf } from "@/features/addresses/form/addressValues";
import { ReturnItemInfoAtom, requestReturn } from "@/features/addresses/returnRequest";
import { BuyoutBox } from "@/features/consignment/cards/BuyoutBox";
import { CardConfirmDraft } from "@/features/consignment/cards/CardConfirmDraft";
import { MaintainSalesModalContents } from "@/features/consignment/cards/MaintainSalesModalContents";
import { useAskForReturn } from "@/features/consignment/cards/useAskForReturn";
import type { RequestProps } from "@/features/consignment/service/requestedItem";
import { findRequest } from "@/features/consignment/service/useRequestedItems";
import { renderNavigators } from "@/navigation/navigators/navigators.fixture";
import { eventually } from "@/platform/eventually.fixture";
import { tapText } from "@/platform/renderScreen.fixture";
import { enableNumbePlugin } from "@/ui/format/number";
import { closePopup, closerOf, openPopup, popupVar } from "@/ui/overlay/popup/centerPopup";
import { CHECK_NETWORK } from "@/ui/overlay/popup/showMessagePopup";
import { handleCloseToastMessage, toastVar } from "@/ui/overlay/toast/toast";
import { SELLER_ID } from "../../../../operator/world/seed/people";

enableNumbePlugin();

const KeepSelling = (props: RequestProps) => <MaintainSalesModalContents {...props} bottomSheetRef={createRef()} />;

function SendBack(props: RequestProps) {
  const askForReturn = useAskForReturn(props);
  const sendBack = () => {
    askForReturn();
    return requestReturn(getDefaultStore().get(ReturnItemInfoAtom), valuesOf(), { isDefault: false });
  };
  return <Text onPress={sendBack}>반송받기</Text>;
}

let card: ReactNode;
const Screen = () => card;

test.each<[field: string, number: number, Card: ComponentType<RequestProps>, button: string, toast: string]>([
  ["userConfirmBuyout", 4, BuyoutBox, "즉시 판매 후 정산 받기", ""],
  ["userRequestFirstSettlement", 4, CardConfirmDraft, "판매하기", ""],
  ["userExtendRequestedItem", 6, KeepSelling, "동의하고 판매 유지하기", "판매가 유지되었습니다."],
  ["userGetReturnedRequestedItem", 6, SendBack, "반송받기", ""],
])("%s fails if the request was lost, and succeeds if only the answer was lost", async (...row) => {
  const [field, number, Card, button, toast] = row;
  const { world, injectFault } = await startShop(SELLER_ID);
  const { id = "" } = world.consignments.all.find((request) => Number(request.id.slice(2)) === number) ?? {};
  const commissionItem = (await findRequest(id)) ?? expect.unreachable(`The seller has no request ${number}`);
  const refresh = vi.fn();
  document.body.replaceChildren();
  card = <Card commissionItem={commissionItem} refresh={refresh} />;
  renderNavigators({ NavigatorStackTabWrapper: Screen });

  async function decide() {
    closePopup();
    handleCloseToastMessage();
    await tapText(button);
    await act(async () => {
      const answer = popupVar().payload.action?.(closerOf(popupVar().payload));
      openPopup({ open: true, title: "opened while sending" });
      await answer;
    });
  }
  const getMessages = () => [popupVar().payload.title, popupVar().payload.subTitle, toastVar().text];

  injectFault(field, "request lost");
  await decide();
  await eventually(() => expect(refresh).toHaveBeenCalledTimes(1));
  expect(getMessages()).toContain(CHECK_NETWORK);

  injectFault(field, "answer lost");
  await decide();
  await eventually(() => expect(refresh).toHaveBeenCalledTimes(2));
  expect(getMessages()).toEqual(["opened while sending", undefined, toast]);
});
