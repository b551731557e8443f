import { type ItemDto, ItemDto_Status } from "@/api/protocol/records/item";
import { EnumOperatedLocation, operatedLocationVar } from "@/state/shell/sheets";
import { EnumSheetViewCategory, pushOntoModalStack } from "@/ui/popup/modalStack";

interface Viewer {
  isSeller: boolean;
  isCompanyMember: boolean;
}

/** The others can only be deleted. */
const editable: readonly (number | undefined)[] = [ItemDto_Status.PUBLISHED, ItemDto_Status.CONCLUDED];

function menuFor(item: ItemDto | undefined, { isSeller, isCompanyMember }: Viewer) {
  if (!isSeller) return EnumSheetViewCategory.ItemEditCompanyMemberBuyer;
  if (!editable.includes(item?.status)) return EnumSheetViewCategory.ItemDelete;
  return isCompanyMember ? EnumSheetViewCategory.ItemEditCompanyMemberSeller : EnumSheetViewCategory.ItemEdit;
}

/** What can be done with the item; the page itself acts on the answer. */
export function openItemMenu(item: ItemDto | undefined, viewer: Viewer) {
  operatedLocationVar(EnumOperatedLocation.Detail);
  pushOntoModalStack({ category: menuFor(item, viewer), value: item?.id });
}
