import { useState } from "react";
import { updateAddress } from "@/features/addresses/addressBook";
import { AddressFields } from "@/features/addresses/form/AddressFields";
import { differsFrom, isComplete } from "@/features/addresses/form/addressValues";
import { DefaultAddressCheck } from "@/features/addresses/form/DefaultAddressCheck";
import { type PickRules, useAddressForm } from "@/features/addresses/form/useAddressForm";
import { useSaveAddress } from "@/features/addresses/form/useSaveAddress";
import { targetAdressVar } from "@/state/person/myPage";
import { userShippingAddressVar } from "@/state/person/session";
import type { ShippingAddress } from "@/state/person/userRecord";
import type { BottomModalProps } from "@/ui/popup/contents";
import { FormSheet } from "@/ui/sheet/FormSheet";
import { koreanTexts } from "@/ui/strings/texts";

/** A saved address goes by its road, in the shop's own spelling once the shop has found it. */
const byRoad: PickRules = {
  textOf: ({ roadAddress }) => roadAddress,
  untilFound: () => ({ lat: undefined, lng: undefined }),
  onceFound: ({ postalCode, roadAddress, jibunAddress, englishAddress, coordinate }) => ({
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
  const form = useAddressForm(address, byRoad);
  const [wasDefault] = useState(() =>
    userShippingAddressVar().some(({ id, isDefault }) => id === address.id && isDefault),
  );
  const [isDefault, setIsDefault] = useState(address.isDefault);
  const [save, isSaving] = useSaveAddress(() => updateAddress(address.id, form.values, { isDefault }));

  const hasChanged = differsFrom(address, form.values) || isDefault !== wasDefault;
  const canSave = hasChanged && isComplete(form.values) && form.values.postalCode !== "";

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
