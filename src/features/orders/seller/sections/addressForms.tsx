import { Text } from "react-native";
import { type Address, AddressLines, withoutEmptyDetail } from "@/features/orders/cards/AddressLines";
import { Section, sectionStyles } from "@/features/orders/cards/Section";
import { ADD_IN_TIME, CHANGE_IN_TIME } from "@/features/orders/seller/sections/notes";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import type { ShippingAddress } from "@/state/user/userRecord";

const TITLE = "반송 주소";

/** Shows the address that the server has stored for the sale. */
export function FormSellInfoAddress({ name, address }: { name?: string; address?: Address | null }) {
  if (!name || !address) return null;
  return (
    <Section title={TITLE}>
      <AddressLines name={name} address={withoutEmptyDetail(address)} />
    </Section>
  );
}

export function FormSellInfoAddressAdd() {
  const navigate = useTypeCastedNavigate();
  return (
    <Section title={TITLE} note={ADD_IN_TIME} action={{ label: "추가", onPress: () => navigate("ScreenMyAddress") }}>
      <Text style={sectionStyles.missing}>반송 주소를 입력해주세요.</Text>
    </Section>
  );
}

export function FormSellInfoAddressEdit({ selectedAddress: { name, address } }: { selectedAddress: ShippingAddress }) {
  const navigate = useTypeCastedNavigate();
  return (
    <Section title={TITLE} note={CHANGE_IN_TIME} action={{ label: "수정", onPress: () => navigate("ScreenMyAddress") }}>
      <AddressLines name={name} address={address} />
    </Section>
  );
}
