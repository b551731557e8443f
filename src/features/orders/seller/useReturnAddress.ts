import { useReactiveVar } from "@apollo/client/react";
import { useEffect } from "react";
import { handlePurchaseVarSelectedAddress, purchaseVar } from "@/state/buying/purchase";
import { handleUpdateSellInfo } from "@/state/selling/sellInfo";
import { userShippingAddressVar } from "@/state/user/session";

/** Returns the address for returned items: the chosen address if it still exists, or else the default address. */
export function useReturnAddress() {
  const { selectedAddress, invoiceInfo } = useReactiveVar(purchaseVar);
  const addresses = useReactiveVar(userShippingAddressVar);
  const chosen = addresses.find(({ id }) => id === selectedAddress?.id) ?? addresses.find(({ isDefault }) => isDefault);

  useEffect(() => {
    if (chosen?.id !== selectedAddress?.id) handlePurchaseVarSelectedAddress(chosen ?? null);
  }, [chosen, selectedAddress]);

  useEffect(() => {
    const address = chosen?.address;
    handleUpdateSellInfo({
      shippingDeliveryCompany: invoiceInfo.deliveryCompany,
      shippingDeliveryInvoiceNumber: invoiceInfo.deliveryInvoice,
      returningAddressId: chosen?.id ?? "",
      name: chosen?.name ?? "",
      postalCode: address?.postalCode ?? "",
      roadAddress: address?.roadAddress ?? "",
      detail: address?.detail ?? "",
      jibunAddress: address?.jibunAddress ?? "",
      phoneNumber: address?.phoneNumber ?? "",
    });
  }, [chosen, invoiceInfo]);

  return chosen;
}
