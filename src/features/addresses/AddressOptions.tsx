/*
 * Offers the actions for one saved address in a bottom sheet: make it the default, edit it or
 * delete it. Each action is wrapped in `closeThen`, which ties it to the closing of the sheet. The
 * confirmation toast appears only if the address book call returns a truthy result.
 */
import { useState } from "react";
import { deleteAddress, setDefaultAddress } from "@/features/addresses/addressBook";
import { targetAdressVar } from "@/state/user/myPage";
import { colors } from "@/tokens/colors";
import { handleOpenBottomModal } from "@/ui/overlay/bottomModal/bottomModal";
import { showToastAfterSheet } from "@/ui/overlay/bottomModal/showToastAfterSheet";
import type { BottomModalProps } from "@/ui/overlay/contents";
import { BottomSheetCTA, BottomSheetCTAList } from "@/ui/overlay/sheet/actions";
import { koreanTexts } from "@/ui/strings/texts";

async function makeDefault(id: string) {
  if (await setDefaultAddress(id)) showToastAfterSheet(koreanTexts.address_change_complete);
}

async function remove(id: string) {
  if (await deleteAddress(id)) showToastAfterSheet(koreanTexts.address_delete_complete);
}

interface AddressOptionsProps extends BottomModalProps {
  /** The sheet that edits the address. */
  modifySheet?: "AddressModify" | "ReturningAddressModify";
}

/** The actions for the address in `targetAdressVar`. */
export function AddressOptions({ closeThen, modifySheet = "AddressModify" }: AddressOptionsProps) {
  // Kept from the first render, so the buttons act on the same address even if the variable
  // changes while the sheet is open. The edit sheet gets no address from here;
  // `ModalMyAddressModify`, for one, reads the variable itself.
  const [address] = useState(() => targetAdressVar());
  if (!address) return null;
  const { id, isDefault } = address;

  return (
    <BottomSheetCTAList>
      {!isDefault && (
        <BottomSheetCTA btnName="기본 주소로 설정하기" marginBottom={10} onPress={closeThen(() => makeDefault(id))} />
      )}
      <BottomSheetCTA
        btnName="주소 수정하기"
        marginBottom={10}
        onPress={closeThen(() => handleOpenBottomModal(modifySheet))}
      />
      <BottomSheetCTA btnName="삭제하기" btnColor={colors.red.red800} onPress={closeThen(() => remove(id))} />
    </BottomSheetCTAList>
  );
}
