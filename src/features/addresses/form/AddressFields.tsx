/*
 * Renders the inputs of an address form whose state the caller holds. Typed text goes to
 * `form.change` one field at a time, while a picked address goes to `form.pick`, which sets
 * several values and searches the coordinates. `AddressFields` puts the name and the phone number
 * above `PlaceFields`, which also works alone.
 */
import type { AddressForm } from "@/features/addresses/form/useAddressForm";
import { PostcodeField } from "@/features/addresses/postcode/PostcodeField";
import { FormLabelWithInput } from "@/ui/input/FormLabelWithInput";
import { koreanTexts } from "@/ui/strings/texts";

const defaultTexts = {
  namePlaceholder: koreanTexts.name_placeholder,
  phonePlaceholder: koreanTexts.phonenumber_placeholder,
  addressLabel: koreanTexts.address,
  detailLabel: koreanTexts.address_detail,
  detailPlaceholder: koreanTexts.address_detail_placeholder,
};

interface FieldsProps {
  form: AddressForm;
  /** Replaces some of the default texts. */
  texts?: Partial<Record<keyof typeof defaultTexts, string>>;
}

export function AddressFields({ form, texts }: FieldsProps) {
  // Later keys win, so a given text replaces its default. To keep a default, leave its key out; an
  // explicit undefined would replace it too.
  const { namePlaceholder, phonePlaceholder } = { ...defaultTexts, ...texts };
  return (
    <>
      <FormLabelWithInput
        labelText={koreanTexts.name}
        placeholder={namePlaceholder}
        value={form.values.name}
        onChangeText={(name) => form.change({ name })}
      />
      <FormLabelWithInput
        labelText={koreanTexts.phonenumber}
        placeholder={phonePlaceholder}
        keyboardType="number-pad"
        value={form.values.phoneNumber}
        onChangeText={(phoneNumber) => form.change({ phoneNumber })}
      />
      <PlaceFields form={form} texts={texts} />
    </>
  );
}

/** Only the address, without the name and the phone number. */
export function PlaceFields({ form, texts }: FieldsProps) {
  // The postcode field gets `shownAddress` instead of `values.roadAddress`, because the user may
  // have selected the lot address.
  const { addressLabel, detailLabel, detailPlaceholder } = { ...defaultTexts, ...texts };
  return (
    <>
      <PostcodeField labelText={addressLabel} value={form.shownAddress} onPick={form.pick} />
      <FormLabelWithInput
        labelText={detailLabel}
        placeholder={detailPlaceholder}
        value={form.values.detail}
        onChangeText={(detail) => form.change({ detail })}
      />
    </>
  );
}
