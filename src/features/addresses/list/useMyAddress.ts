import { useSetAtom } from "jotai";
import { useCallback } from "react";
import { EnumScreenNames } from "@/config/screenNames";
import { useAddressBook } from "@/features/addresses/list/useAddressBook";
import { useOpenerName } from "@/features/addresses/list/useOpenerName";
import { IsReturnAddressAtom } from "@/features/addresses/returnRequest";
import { handleSetSelectedAddress, purchaseInfoVar } from "@/state/buying/checkout";
import { handlePurchaseVarSelectedAddress } from "@/state/buying/purchase";
import { targetAdressVar } from "@/state/person/myPage";
import type { ShippingAddress } from "@/state/person/userRecord";
import { useGoBack } from "@/ui/header/useGoBack";
import { handleOpenBottomModal } from "@/ui/popup/bottomModal";

function selectForCheckout(address: ShippingAddress) {
  if (purchaseInfoVar().purchase) handleSetSelectedAddress(address);
}

/** The screens that open the list to have an address chosen, and where each looks for the choice. */
const choosers = [
  { name: EnumScreenNames.ScreenSellInfo, select: handlePurchaseVarSelectedAddress },
  { name: EnumScreenNames.ScreenPurchase, select: selectForCheckout },
];

function openSheet(category: "AddressModify" | "AddressOption", address: ShippingAddress) {
  targetAdressVar(address);
  handleOpenBottomModal(category);
}

export function useMyAddress() {
  const opener = useOpenerName();
  const goBack = useGoBack();
  const setIsReturnAddress = useSetAtom(IsReturnAddressAtom);

  const register = useCallback(() => {
    // Left over where a return was asked for, but its sheet never came.
    setIsReturnAddress(false);
    handleOpenBottomModal("AddressAdd");
  }, [setIsReturnAddress]);

  const book = useAddressBook(register);

  function press(address: ShippingAddress) {
    const chooser = choosers.find(({ name }) => opener.includes(name));
    if (!chooser) return openSheet("AddressModify", address);
    chooser.select(address);
    goBack();
  }

  return {
    book,
    press,
    openOptions: (address: ShippingAddress) => openSheet("AddressOption", address),
    register,
  };
}
