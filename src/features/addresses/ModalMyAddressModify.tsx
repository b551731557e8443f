/*
 * Lets the user edit a saved address. The outer component takes the address once and mounts the
 * form only if there is one, so the hooks of the form can rely on it. The form compares its values
 * with that address to decide whether saving is possible, and `updateAddress` receives the id, the
 * values and the default flag.
 */
import { useState } from "react";
import { updateAddress } from "@/features/addresses/addressBook";
import { AddressFields } from "@/features/addresses/form/AddressFields";
import { differsFrom, isComplete } from "@/features/addresses/form/addressValues";
import { DefaultAddressCheck } from "@/features/addresses/form/DefaultAddressCheck";
import { type SelectionRules, useAddressForm } from "@/features/addresses/form/useAddressForm";
import { useSaveAddress } from "@/features/addresses/form/useSaveAddress";
import { targetAdressVar } from "@/state/user/myPage";
import { userShippingAddressVar } from "@/state/user/session";
import type { ShippingAddress } from "@/state/user/userRecord";
import type { BottomModalProps } from "@/ui/overlay/contents";
import { FormSheet } from "@/ui/overlay/screenSheet/FormSheet";
import { koreanTexts } from "@/ui/strings/texts";

/** Searches by the road address, and then uses the server's version of the address. */
const roadAddressRules: SelectionRules = {
  searchText: ({ roadAddress }) => roadAddress,
  // Clears the old coordinates before the search, so that they aren't left beside a newly selected
  // address if no new ones are found.
  beforeSearch: () => ({ lat: undefined, lng: undefined }),
  // A result without a coordinate leaves both `lat` and `lng` undefined.
  afterSearch: ({ postalCode, roadAddress, jibunAddress, englishAddress, coordinate }) => ({
    postalCode,
    roadAddress,
    jibunAddress,
    englishAddress,
    lat: coordinate?.lat,
    lng: coordinate?.lng,
  }),
};

/** Changes the address that `targetAdressVar` held when the sheet was opened. */
export function ModalMyAddressModify({ close }: BottomModalProps) {
  const [address] = useState(() => targetAdressVar());
  return address && <ModificationForm address={address} onCancel={close()} />;
}

function ModificationForm({ address, onCancel }: { address: ShippingAddress; onCancel: () => void }) {
  const form = useAddressForm(address, roadAddressRules);
  // Looked up in the user's address list by id and kept from the first render, so a later change
  // to the list does not shift the comparison. An address that isn't in the list counts as not
  // default.
  const [wasDefault] = useState(() =>
    userShippingAddressVar().some(({ id, isDefault }) => id === address.id && isDefault),
  );
  const [isDefault, setIsDefault] = useState(address.isDefault);
  const [save, isSaving] = useSaveAddress(() => updateAddress(address.id, form.values, { isDefault }));

  // Ticking the default box is a change on its own: with `wasDefault` false, a tick gives true and
  // allows saving, and removing it gives false and blocks saving again if the values are
  // unchanged.
  const hasChanged = differsFrom(address, form.values) || isDefault !== wasDefault;
  const canSave = hasChanged && isComplete(form.values) && form.values.postalCode !== "";

  // The field shows the road address in place of the form's own `shownAddress`. An address that
  // was already the default gets no checkbox, so the user can't remove that status here.
  return (
    <FormSheet
      title="주소 수정"
      onCancel={onCancel}
      button={{ btnName: "수정하기", disabled: !canSave, loading: isSaving, onPress: save }}
    >
      <AddressFields
        form={{ ...form, shownAddress: form.values.roadAddress }}
        texts={{ namePlaceholder: koreanTexts.user_nickname }}
      />
      {!wasDefault && <DefaultAddressCheck checked={isDefault} onPress={() => setIsDefault(!isDefault)} />}
    </FormSheet>
  );
}
