import { useReactiveVar } from "@apollo/client/react";
import { useFocusEffect } from "@react-navigation/native";
import { useSetAtom } from "jotai";
import { useCallback, useState } from "react";
import { EnumScreenNames } from "@/config/screenNames";
import { fetchAddresses } from "@/features/addresses/addressBook";
import { useOpenerName } from "@/features/addresses/list/useOpenerName";
import { IsReturnAddressAtom } from "@/features/addresses/returnRequest";
import { handleSetSelectedAddress, purchaseInfoVar } from "@/state/buying/checkout";
import { handlePurchaseVarSelectedAddress } from "@/state/buying/purchase";
import { targetAdressVar } from "@/state/person/myPage";
import { handleUserVarShippingAddresses, userShippingAddressVar } from "@/state/person/session";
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
  const addresses = useReactiveVar(userShippingAddressVar);
  const opener = useOpenerName();
  const goBack = useGoBack();
  const setIsReturnAddress = useSetAtom(IsReturnAddressAtom);

  const register = useCallback(() => {
    // Left over where a return was asked for, but its sheet never came.
    setIsReturnAddress(false);
    handleOpenBottomModal("AddressAdd");
  }, [setIsReturnAddress]);

  const [answer, setAnswer] = useState<"awaited" | "failed" | "known">("awaited");
  const [attempt, setAttempt] = useState(0);

  useFocusEffect(
    // biome-ignore lint/correctness/useExhaustiveDependencies: another attempt asks again
    useCallback(() => {
      let isShown = true;
      setAnswer((last) => (last === "failed" ? "awaited" : last));
      fetchAddresses().then(
        (fetched) => {
          if (!isShown) return;
          setAnswer("known");
          if (fetched.length > 0) handleUserVarShippingAddresses(fetched);
          else register();
        },
        () => isShown && setAnswer((last) => (last === "awaited" ? "failed" : last)),
      );
      return () => {
        isShown = false;
      };
    }, [register, attempt]),
  );

  function press(address: ShippingAddress) {
    const chooser = choosers.find(({ name }) => opener.includes(name));
    if (!chooser) return openSheet("AddressModify", address);
    chooser.select(address);
    goBack();
  }

  return {
    addresses,
    answer,
    reload: () => setAttempt(attempt + 1),
    press,
    openOptions: (address: ShippingAddress) => openSheet("AddressOption", address),
    register,
  };
}
