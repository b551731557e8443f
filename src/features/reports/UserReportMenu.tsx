import { EnumBrazeEventIds } from "@/analytics/events";
import { logEvent } from "@/analytics/logEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import graphqlClient from "@/api/graphql/client";
import { USER_BAN_ITEM, USER_BAN_UER } from "@/api/graphql/documents/block";
import { ThumbnailReportRow } from "@/features/items/menus/ItemMenus";
import { userVar } from "@/state/user/session";
import type { StackedSheetProps } from "@/ui/overlay/contents";
import { type ModalStackItem, openLoginSheet } from "@/ui/overlay/modalStack/modalStack";
import { BottomSheetCTA, BottomSheetCTAList } from "@/ui/overlay/sheet/actions";
import { handleOpenToastMessage, showRequestFailedToast } from "@/ui/overlay/toast/toast";

const event_id = EnumBrazeEventIds.TapBlockPopupOk;

async function blockUser(targetId: string) {
  void logEvent({ event_id, peer_id: targetId, item_id: "", screen: EnumAmplitudeReferral.SellerPage });
  const { data } = await graphqlClient.mutate({
    mutation: USER_BAN_UER,
    variables: { userBlameInput: { targetId } },
  });
  if (data?.banUser) handleOpenToastMessage("사용자를 차단하였습니다.");
  else showRequestFailedToast();
}

async function blockItem(targetId: string) {
  void logEvent({ event_id, peer_id: "", item_id: targetId, screen: EnumAmplitudeReferral.ItemPage });
  const { data } = await graphqlClient.mutate({
    mutation: USER_BAN_ITEM,
    variables: { userBlameInput: { targetId } },
  });
  if (data?.banItem) handleOpenToastMessage("해당 상품을 차단하였습니다.");
  else showRequestFailedToast();
}

function block({ value, banType }: ModalStackItem<"UserReport">) {
  const blocking = banType === "user" ? blockUser(value) : blockItem(value);
  blocking.catch(showRequestFailedToast);
}

/** Reports or blocks a user or an item. Both require sign-in. */
export function UserReportMenu({ item, cancel }: StackedSheetProps<"UserReport">) {
  const withSignIn = (action: () => void) => () => {
    if (userVar()?.id) action();
    else openLoginSheet();
    cancel();
  };

  return (
    <BottomSheetCTAList>
      {userVar()?.userIsCompanyMember && <ThumbnailReportRow itemId={item.value} cancel={cancel} />}
      <BottomSheetCTA
        btnName="신고하기"
        marginBottom={10}
        onPress={withSignIn(() => item.setOpenReportModal?.(true))}
      />
      <BottomSheetCTA btnName="차단하기" onPress={withSignIn(() => block(item))} />
    </BottomSheetCTAList>
  );
}
