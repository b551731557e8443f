import { useQuery } from "@apollo/client/react";
import { memo } from "react";
import { StyleSheet, Text, View } from "react-native";
import { GET_VESK_LAB_ADDRESS } from "@/api/graphql/documents/consignment";
import { ofConsignment } from "@/features/consignment/service/requests";
import { colors } from "@/tokens/designColors";
import { appFontStyle } from "@/tokens/designFonts";

/** The layout of the invoice form, and that of a request's card. */
export const EnumDeliveryInfoType = { Lab: "Lab", DidiRerud: "DidiRerud" } as const;

interface CardDeliveryInfoProps {
  type: keyof typeof EnumDeliveryInfoType;
  title?: string;
  subTitle: string;
}

function useCardDeliveryInfo() {
  return useQuery(GET_VESK_LAB_ADDRESS, ofConsignment).data?.userGetVeskLabAddress.address;
}

/** Where the parcel is to be sent. Its lines keep their room until the address has come. */
export const CardDeliveryInfo = memo(function CardDeliveryInfo({ type, title, subTitle }: CardDeliveryInfoProps) {
  const address = useCardDeliveryInfo();
  const isOnCard = type === EnumDeliveryInfoType.DidiRerud;
  const heading = <Text style={styles.strong}>{subTitle}</Text>;

  return (
    <View style={styles.block}>
      {title && <Text style={styles.title}>{title}</Text>}
      {isOnCard && heading}
      <View style={[styles.address, isOnCard && styles.addressOnCard]}>
        {!isOnCard && heading}
        <Text style={styles.strong}>베스크 물류센터</Text>
        <Text selectable style={styles.line}>
          {address && `(${address.postalCode}) ${address.roadAddress}`}
        </Text>
        <Text selectable style={[styles.line, styles.phone]}>
          {address?.phoneNumber}
        </Text>
      </View>
    </View>
  );
});

const { Gray } = colors;

const styles = StyleSheet.create({
  block: { gap: 12 },
  title: { ...appFontStyle.Title["18_SemiBold"], color: Gray[90] },
  strong: { ...appFontStyle.Body["14_SemiBold"], color: Gray[90] },
  address: { gap: 3, paddingLeft: 12, borderLeftWidth: 2, borderLeftColor: Gray[40] },
  addressOnCard: { borderLeftColor: Gray[55] },
  line: { ...appFontStyle.Body["14_Regular"], minHeight: 20, color: Gray[80] },
  phone: { color: Gray[70] },
});
