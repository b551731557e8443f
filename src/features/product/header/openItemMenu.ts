import { type ItemDto, ItemDto_Status } from "@/api/protocol/records/item";
import { EnumOperatedLocation, operatedLocationVar } from "@/state/shell/sheets";
import { EnumSheetViewCategory, pushOntoModalStack } from "@/ui/overlay/modalStack/modalStack";

interface Viewer {
  isSeller: boolean;
  isCompanyMember: boolean;
}

/** Items with any other status can only be deleted. */
const editableStatuses: readonly (number | undefined)[] = [ItemDto_Status.PUBLISHED, ItemDto_Status.CONCLUDED];

function menuFor(item: ItemDto | undefined, { isSeller, isCompanyMember }: Viewer) {
  if (!isSeller) return EnumSheetViewCategory.ItemEditCompanyMemberBuyer;
  if (!editableStatuses.includes(item?.status)) return EnumSheetViewCategory.ItemDelete;
  return isCompanyMember ? EnumSheetViewCategory.ItemEditCompanyMemberSeller : EnumSheetViewCategory.ItemEdit;
}

/** Opens the item's menu. `useEditItemStatusWithModalStack` handles the selected action. */
export function openItemMenu(item: ItemDto | undefined, viewer: Viewer) {
  operatedLocationVar(EnumOperatedLocation.Detail);
  pushOntoModalStack({ category: menuFor(item, viewer), value: item?.id });
}
