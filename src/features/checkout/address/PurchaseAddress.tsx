import { useReactiveVar } from "@apollo/client/react";
import { EnumScreenNames } from "@/config/screenNames";
import { addressesStatusVar, reloadAddress } from "@/features/checkout/address/reloadAddress";
import { HintText, Lines, PlainText, Row, SmallButton, WarningText } from "@/features/checkout/blocks";
import { useCheckIsVirtualBankIssued } from "@/features/checkout/virtualAccount/useCheckIsVirtualBankIssued";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import type { ShippingAddress } from "@/state/user/userRecord";
import { FailureNotice } from "@/ui/failure/FailureNotice";
import { formatStoredPhoneNumber } from "@/ui/format/text";
import { SkeletonLine } from "@/ui/loading/SkeletonLine";

export function PurchaseAddress({ selectedAddress }: { selectedAddress?: ShippingAddress }) {
  const navigate = useTypeCastedNavigate();
  const guard = useCheckIsVirtualBankIssued();
  const savedAddresses = useReactiveVar(addressesStatusVar);

  if (!selectedAddress && savedAddresses === "failed")
    return <FailureNotice message="배송 주소를 불러오지 못했습니다." onRetry={reloadAddress} isInline />;
  if (!selectedAddress && savedAddresses === "loading") {
    return (
      <Lines>
        <SkeletonLine width="80%" />
        <SkeletonLine width="40%" />
      </Lines>
    );
  }
  return (
    <Row>
      <Lines>
        {selectedAddress ? <AddressLines {...selectedAddress} /> : <WarningText>배송 주소를 입력해주세요.</WarningText>}
      </Lines>
      <SmallButton
        subject="배송주소"
        text={selectedAddress ? "수정" : "입력"}
        onPress={() => guard(() => navigate(EnumScreenNames.ScreenMyAddress))}
      />
    </Row>
  );
}

function AddressLines({ name, address }: ShippingAddress) {
  return (
    <>
      <PlainText>{`(${address.postalCode}) ${address.roadAddress || address.jibunAddress} ${address.detail}`}</PlainText>
      <HintText>{`${name}∙${formatStoredPhoneNumber(address.phoneNumber)}`}</HintText>
    </>
  );
}
