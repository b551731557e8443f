import { useState } from "react";
import { AddressOptions } from "@/features/addresses/AddressOptions";
import { createAddress, updateAddress } from "@/features/addresses/addressBook";
import { AddressFields } from "@/features/addresses/form/AddressFields";
import { differsFrom, isComplete } from "@/features/addresses/form/addressValues";
import { DefaultAddressCheck } from "@/features/addresses/form/DefaultAddressCheck";
import { useAddressForm } from "@/features/addresses/form/useAddressForm";
import { useSaveAddress } from "@/features/addresses/form/useSaveAddress";
import { useReturnToHistory } from "@/features/consignment/service/useReturnToHistory";
import { showOutOfArea, usePickupArea } from "@/features/consignment/shipping/pickup/pickupArea";
import { targetAdressVar } from "@/state/user/myPage";
import { userShippingAddressVar } from "@/state/user/session";
import type { ShippingAddress } from "@/state/user/userRecord";
import { handleCloseBottomModal } from "@/ui/overlay/bottomModal/bottomModal";
import type { BottomModalProps } from "@/ui/overlay/contents";
import { useIsLayerOpen, useIsTopLayer } from "@/ui/overlay/layer/useLayer";
import { FormSheet } from "@/ui/overlay/screenSheet/FormSheet";

/** Return and pickup addresses are normal address book entries. Only the texts of their forms differ. */

const texts = {
  namePlaceholder: "수령인의 이름을 입력하세요.",
  phonePlaceholder: "-없이 입력하세요.",
  detailLabel: "",
  detailPlaceholder: "건물, 아파트, 동/호수 등 상세 주소를 입력하세요.",
};

export function BottomContentReturningAddressOption(props: BottomModalProps) {
  return <AddressOptions {...props} modifySheet="ReturningAddressModify" />;
}

export function BottomFullContentReturningAddressRegistration({ close }: BottomModalProps) {
  const { values, fields, save } = useBottomFullContentReturningAddressRegistration();
  return (
    <FormSheet
      title="반송 주소 등록"
      onCancel={close()}
      button={{ btnName: "저장하기", disabled: !isComplete(values), onPress: save }}
    >
      {fields}
    </FormSheet>
  );
}

export function BottomFullContentSendingAddressRegistration({ close }: BottomModalProps) {
  const { values, fields, save } = useBottomFullContentReturningAddressRegistration();
  const { readIsServed } = usePickupArea(values.postalCode);
  const returnToHistory = useReturnToHistory();
  const isOpen = useIsLayerOpen();
  const isTopLayer = useIsTopLayer();

  function closeAndReturn() {
    handleCloseBottomModal();
    returnToHistory();
  }

  async function saveIfServed() {
    const isServed = await readIsServed();
    // The user may have discarded the address since, or be asked about it.
    if (isServed === undefined || !isOpen() || !isTopLayer()) return;
    return isServed ? save() : showOutOfArea(closeAndReturn);
  }

  return (
    <FormSheet
      title="상품 수거 주소 등록"
      onCancel={close()}
      button={{
        btnName: "저장하기",
        disabled: !isComplete(values) || values.detail === "",
        onPress: saveIfServed,
      }}
    >
      {fields}
    </FormSheet>
  );
}

function useBottomFullContentReturningAddressRegistration() {
  const form = useAddressForm();
  const [isDefault, setIsDefault] = useState(() => userShippingAddressVar().length === 0);
  const [save] = useSaveAddress(() => createAddress(form.values, { isDefault }));
  const fields = (
    <>
      <AddressFields form={form} texts={texts} />
      <CheckBoxLabel isChecked={isDefault} onChange={setIsDefault} />
    </>
  );
  return { values: form.values, fields, save };
}

/** Edits the address that was in `targetAdressVar` when the sheet opened. */
export function BottomFullContentReturningAddressModity({ close }: BottomModalProps) {
  const [address] = useState(() => targetAdressVar());
  return address && <ModificationForm address={address} onCancel={close()} />;
}

function ModificationForm({ address, onCancel }: { address: ShippingAddress; onCancel: () => void }) {
  const form = useAddressForm(address, { searchText: ({ roadAddress }) => roadAddress });
  const [isDefault, setIsDefault] = useState(address.isDefault);
  const [save] = useSaveAddress(() => updateAddress(address.id, form.values, { isDefault }));
  const hasChanged = differsFrom(address, form.values) || isDefault !== address.isDefault;

  return (
    <FormSheet
      title="반송 주소 수정"
      onCancel={onCancel}
      button={{ btnName: "수정하기", disabled: !hasChanged || !isComplete(form.values), onPress: save }}
    >
      <AddressFields form={form} texts={texts} />
      {!address.isDefault && <CheckBoxLabel isChecked={isDefault} onChange={setIsDefault} />}
    </FormSheet>
  );
}

function CheckBoxLabel({ isChecked, onChange }: { isChecked: boolean; onChange: (isChecked: boolean) => void }) {
  return <DefaultAddressCheck checked={isChecked} onPress={() => onChange(!isChecked)} />;
}
