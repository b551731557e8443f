import graphqlClient from "@/api/graphql/client";
import {
  USER_DELETE_SHIPPING_ADDRESS,
  USER_SET_DEFAULT_SHIPPING_ADDRESS,
} from "@/api/graphql/documents/shippingAddress";
import { sendError } from "@/api/graphql/errorReports";
import { handlePurchaseVarSelectedAddress } from "@/state/buying/purchase";
import { targetAdressVar } from "@/state/person/myPage";
import { handleUserVarShippingAddresses } from "@/state/person/session";
import { colors } from "@/tokens/colors";
import { handleOpenBottomModal } from "@/ui/popup/bottomModal";
import { toastAfterSheet } from "@/ui/popup/bottomModal/toastAfterSheet";
import type { BottomModalProps } from "@/ui/popup/contents";
import { BottomSheetCTA, BottomSheetCTAList } from "@/ui/popup/sheet/actions";
import { koreanTexts } from "@/ui/strings/texts";

async function setDefaultAddress(shippingAddressId: string) {
  try {
    const { data } = await graphqlClient.mutate({
      mutation: USER_SET_DEFAULT_SHIPPING_ADDRESS,
      variables: { shippingAddressId },
      fetchPolicy: "no-cache",
    });
    handleUserVarShippingAddresses(data?.userSetDefaultShippingAddress);
    toastAfterSheet(koreanTexts.address_change_complete);
  } catch (error) {
    sendError("userSetDefaultShippingAddress", error);
  }
}

async function deleteAddress(shippingAddressId: string) {
  try {
    const { data } = await graphqlClient.mutate({
      mutation: USER_DELETE_SHIPPING_ADDRESS,
      variables: { shippingAddressId },
      fetchPolicy: "no-cache",
    });
    const addresses = data?.userDeleteShippingAddress ?? [];
    handleUserVarShippingAddresses(addresses);
    toastAfterSheet(koreanTexts.address_delete_complete);
    if (addresses.length === 0) handlePurchaseVarSelectedAddress(null);
  } catch (error) {
    sendError("userDeleteShippingAddress", error);
  }
}

/** What can be done with the address whose menu was opened. */
export function AddressOptions({ closeThen }: BottomModalProps) {
  const address = targetAdressVar();
  if (!address) return null;
  const { id, isDefault } = address;

  return (
    <BottomSheetCTAList>
      {!isDefault && (
        <BottomSheetCTA
          btnName="기본 주소로 설정하기"
          marginBottom={10}
          onPress={closeThen(() => setDefaultAddress(id))}
        />
      )}
      <BottomSheetCTA
        btnName="주소 수정하기"
        marginBottom={10}
        onPress={closeThen(() => handleOpenBottomModal("AddressModify"))}
      />
      <BottomSheetCTA btnName="삭제하기" btnColor={colors.red.red800} onPress={closeThen(() => deleteAddress(id))} />
    </BottomSheetCTAList>
  );
}
