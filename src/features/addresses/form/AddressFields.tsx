import type { AddressForm } from "@/features/addresses/form/useAddressForm";
import { PostcodeField } from "@/features/addresses/postcode/PostcodeField";
import { FormLabelWithInput } from "@/ui/input/FormLabelWithInput";
import { koreanTexts } from "@/ui/strings/texts";

const usualTexts = {
  namePlaceholder: koreanTexts.name_placeholder,
  phonePlaceholder: koreanTexts.phonenumber_placeholder,
  addressLabel: koreanTexts.address,
  detailLabel: koreanTexts.address_detail,
  detailPlaceholder: koreanTexts.address_detail_placeholder,
};

interface FieldsProps {
  form: AddressForm;
  /** Where a form has words of its own. */
  texts?: Partial<Record<keyof typeof usualTexts, string>>;
}

/** Who receives a parcel, and where. */
export function AddressFields({ form, texts }: FieldsProps) {
  const { namePlaceholder, phonePlaceholder } = { ...usualTexts, ...texts };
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

/** The place alone: its address and its door. */
export function PlaceFields({ form, texts }: FieldsProps) {
  const { addressLabel, detailLabel, detailPlaceholder } = { ...usualTexts, ...texts };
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
