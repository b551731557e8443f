/*
 * Collects a new address in a form sheet and saves it. If there is an item to return, the same
 * form sends a return request with the address instead of creating it. The default box is tied to
 * the address list: the first address is always the default.
 */
import { useState } from "react";
import { createAddress } from "@/features/addresses/addressBook";
import { AddressFields } from "@/features/addresses/form/AddressFields";
import { isComplete } from "@/features/addresses/form/addressValues";
import { DefaultAddressCheck } from "@/features/addresses/form/DefaultAddressCheck";
import { useAddressForm } from "@/features/addresses/form/useAddressForm";
import { useSaveAddress } from "@/features/addresses/form/useSaveAddress";
import { requestReturn, useItemToReturn } from "@/features/addresses/returnRequest";
import { userShippingAddressVar } from "@/state/user/session";
import type { BottomModalProps } from "@/ui/overlay/contents";
import { FormSheet } from "@/ui/overlay/screenSheet/FormSheet";
import { koreanTexts } from "@/ui/strings/texts";

/** Creates an address, or uses it for the return of a consigned item. */
export function ModalMyAddressRegistration({ close }: BottomModalProps) {
  const form = useAddressForm();
  const itemToReturn = useItemToReturn();
  // The function itself is passed, so React calls it only for the first render. With an empty
  // address list the box starts ticked.
  const [isDefault, setIsDefault] = useState(isFirstAddress);
  const [save, isSaving] = useSaveAddress(() =>
    itemToReturn ? requestReturn(itemToReturn, form.values, { isDefault }) : createAddress(form.values, { isDefault }),
  );

  // While the list is empty, a press on the box leaves it ticked; otherwise it toggles. The button
  // shows no loading state for a return request.
  return (
    <FormSheet
      title={koreanTexts.address_registration_title}
      onCancel={close()}
      button={{
        btnName: koreanTexts.save,
        disabled: !isComplete(form.values),
        loading: isSaving && !itemToReturn,
        onPress: save,
      }}
    >
      <AddressFields form={form} />
      <DefaultAddressCheck checked={isDefault} onPress={() => setIsDefault(isFirstAddress() || !isDefault)} />
    </FormSheet>
  );
}

/**
 * Reads the list at each call without subscribing, so a press on the box is judged by the current
 * list.
 */
const isFirstAddress = () => userShippingAddressVar().length === 0;
