import { StyleSheet, Text, View } from "react-native";
import { DeliveryTypeEnum } from "@/api/graphql/enums";
import { courierName, useCouriers } from "@/features/couriers/couriers";
import { streetOf } from "@/features/orders/cards/AddressLines";
import { Section, sectionStyles } from "@/features/orders/cards/Section";
import type { SoldPurchase } from "@/state/selling/sellInfo";
import { colors } from "@/tokens/colors";
import { formatStoredPhoneNumber } from "@/ui/format/text";

const TITLE = "택배 정보";

export function FormSellInfoBeforeDelivery({ purchase }: { purchase: SoldPurchase }) {
  return (
    <Section title={TITLE}>
      <FormCardAddressInfo purchase={purchase} />
    </Section>
  );
}

/** Shows the address to which the seller sends the item: the buyer's, or that of the inspection center. */
function FormCardAddressInfo({ purchase }: { purchase: SoldPurchase }) {
  const { needInspection, shippingAddressName, shippingAddress } = purchase;
  return (
    <View style={styles.destination}>
      <Text style={[sectionStyles.note, styles.heading]}>보내실 곳</Text>
      <Text style={sectionStyles.name}>{needInspection ? "VESK" : (shippingAddressName ?? "???")}</Text>
      <Text selectable style={sectionStyles.line}>
        {`${streetOf(shippingAddress ?? {})} ${shippingAddress?.detail ?? ""}`}
      </Text>
      <Text style={sectionStyles.phone}>{formatStoredPhoneNumber(shippingAddress?.phoneNumber)}</Text>
    </View>
  );
}

const SENT_BY_SELLER: readonly string[] = [DeliveryTypeEnum.S2B, DeliveryTypeEnum.S2I];

/** Shows the seller's own parcel. After an inspection, the order also has one from VESK. */
export function FormSellInfoDelivery({ purchase }: { purchase: SoldPurchase }) {
  const parcel = purchase.deliveries?.find(({ type }) => SENT_BY_SELLER.includes(type));
  const courier = courierName(useCouriers().couriers, parcel?.company);
  if (!courier || !parcel?.invoiceNumber) return null;
  return (
    <Section title={TITLE}>
      <Text style={sectionStyles.line}>{`${courier} ${parcel.invoiceNumber}`}</Text>
    </Section>
  );
}

const styles = StyleSheet.create({
  destination: { paddingLeft: 12, borderLeftWidth: 2, borderLeftColor: colors.gray.gray300 },
  heading: { marginBottom: 4 },
});
