import { useReactiveVar } from "@apollo/client/react";
import { type ItemDto, ItemDto_Status } from "@/api/protocol/records/item";
import { useCheckBanState } from "@/features/chat/banState";
import { isSoldWithItem } from "@/features/items/isSoldWithItem";
import { openItemMenu } from "@/features/product/header/openItemMenu";
import { userVar } from "@/state/user/session";

/** The buttons on the right of the header for the current user. */
export function useHeaderButtons(item?: ItemDto) {
  const user = useReactiveVar(userVar);
  const { isUserBan, isSellerBan } = useCheckBanState(item?.sellerId ?? "");

  const isSeller = Boolean(user?.id) && user?.id === item?.sellerId;
  const isCompanyMember = user?.userIsCompanyMember ?? false;
  const canShare = !isUserBan && !isSellerBan;
  const isDeleted = item?.status === ItemDto_Status.CANCELED;
  const hasMenu = !isDeleted && (isCompanyMember || (isSeller && !isSoldWithItem(item?.status)));

  return {
    canShare,
    openMenu: canShare && hasMenu ? () => openItemMenu(item, { isSeller, isCompanyMember }) : undefined,
  };
}
