/*
 * Provides the address list screen with its data and actions. A tap stores the address and goes
 * back if a selecting screen opened the list; otherwise it opens the edit sheet. With no addresses
 * on the server, the sheet for adding one opens by itself.
 */
import { useSetAtom } from "jotai";
import { useCallback } from "react";
import { EnumScreenNames } from "@/config/screenNames";
import { useAddressBook } from "@/features/addresses/list/useAddressBook";
import { IsReturnAddressAtom } from "@/features/addresses/returnRequest";
import { useOpenerName } from "@/routes/useOpenerName";
import { handleSetSelectedAddress, purchaseInfoVar } from "@/state/buying/checkout";
import { handlePurchaseVarSelectedAddress } from "@/state/buying/purchase";
import { targetAdressVar } from "@/state/user/myPage";
import type { ShippingAddress } from "@/state/user/userRecord";
import { useGoBack } from "@/ui/header/useGoBack";
import { handleOpenBottomModal } from "@/ui/overlay/bottomModal/bottomModal";

function selectForCheckout(address: ShippingAddress) {
  if (purchaseInfoVar().purchase) handleSetSelectedAddress(address);
}

/** The screens that open the list to choose an address, with the function that stores the choice. */
const selectingScreens = [
  { name: EnumScreenNames.ScreenSellInfo, select: handlePurchaseVarSelectedAddress },
  { name: EnumScreenNames.ScreenPurchase, select: selectForCheckout },
];

function openSheet(category: "AddressModify" | "AddressOption", address: ShippingAddress) {
  // Set before the sheet opens, because the form takes its initial values only once.
  targetAdressVar(address);
  handleOpenBottomModal(category);
}

export function useMyAddress() {
  const opener = useOpenerName();
  const goBack = useGoBack();
  const setIsReturnAddress = useSetAtom(IsReturnAddressAtom);

  // Memoized, because `useAddressBook` fetches again whenever its callback changes.
  const register = useCallback(() => {
    // May still be true from a return whose sheet did not open.
    setIsReturnAddress(false);
    handleOpenBottomModal("AddressAdd");
  }, [setIsReturnAddress]);

  const book = useAddressBook(register);

  function press(address: ShippingAddress) {
    const screen = selectingScreens.find(({ name }) => opener.includes(name));
    if (!screen) return openSheet("AddressModify", address);
    // Stored before going back, so that the opener already has the choice when it is shown again.
    screen.select(address);
    goBack();
  }

  return {
    book,
    press,
    openOptions: (address: ShippingAddress) => openSheet("AddressOption", address),
    register,
  };
}
