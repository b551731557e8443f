import { useQuery } from "@apollo/client/react";
import { memo } from "react";
import { StyleSheet, Text, View } from "react-native";
import { GET_VESK_LAB_ADDRESS } from "@/api/graphql/documents/consignment";
import { consignmentOptions } from "@/features/consignment/service/requests";
import { colors as designColors } from "@/tokens/designColors";
import { appFontStyle } from "@/tokens/designFonts";
import { FailureNotice } from "@/ui/failure/FailureNotice";

/** `Lab` and `DidiRerud` show the warehouse, in the invoice form and on a request's card. `User`: given by props. */
export const EnumDeliveryInfoType = { Lab: "Lab", DidiRerud: "DidiRerud", User: "User" } as const;

interface UserAddress {
  userName: string;
  userAddress: string;
  userAddressDetail?: string;
  userPhoneNumber: string;
  postalCode: string;
}

type CardDeliveryInfoProps = { title?: string; subTitle: string; paddingBottom?: number } & (
  | { type: "Lab" | "DidiRerud" }
  | ({ type: "User" } & UserAddress)
);

function toAddressLines({ userName, postalCode, userAddress, userAddressDetail, userPhoneNumber }: UserAddress) {
  return {
    name: userName,
    place: [`(${postalCode}) ${userAddress}`, userAddressDetail].filter(Boolean).join(", "),
    phoneNumber: userPhoneNumber,
  };
}

function useCardDeliveryInfo() {
  const { data, error, refetch } = useQuery(GET_VESK_LAB_ADDRESS, consignmentOptions);
  const address = data?.userGetVeskLabAddress.address;
  return {
    name: "베스크 물류센터",
    place: address && `(${address.postalCode}) ${address.roadAddress}`,
    phoneNumber: address?.phoneNumber,
    hasFailed: Boolean(error),
    reload: () => refetch().catch(() => undefined),
  };
}

/** A delivery address. The lines keep their height while the address is loading. */
export const CardDeliveryInfo = memo(function CardDeliveryInfo(props: CardDeliveryInfoProps) {
  const { title, subTitle, paddingBottom = 0 } = props;
  const warehouse = useCardDeliveryInfo();
  const { name, place, phoneNumber } = props.type === EnumDeliveryInfoType.User ? toAddressLines(props) : warehouse;
  const isOnCard = props.type !== EnumDeliveryInfoType.Lab;
  const heading = <Text style={styles.strong}>{subTitle}</Text>;

  return (
    <View style={[styles.block, { paddingBottom }]}>
      {title && <Text style={styles.title}>{title}</Text>}
      {isOnCard && heading}
      <View style={[styles.address, isOnCard && styles.addressOnCard]}>
        {!isOnCard && heading}
        <Text style={styles.strong}>{name}</Text>
        {warehouse.hasFailed && props.type !== EnumDeliveryInfoType.User ? (
          <FailureNotice message="주소를 불러오지 못했습니다." onRetry={warehouse.reload} isInline />
        ) : (
          <>
            <Text selectable style={styles.line}>
              {place}
            </Text>
            <Text selectable style={[styles.line, styles.phone]}>
              {phoneNumber}
            </Text>
          </>
        )}
      </View>
    </View>
  );
});

const { Gray } = designColors;

const styles = StyleSheet.create({
  block: { gap: 12 },
  title: { ...appFontStyle.Title["18_SemiBold"], color: Gray[90] },
  strong: { ...appFontStyle.Body["14_SemiBold"], color: Gray[90] },
  address: { gap: 3, paddingLeft: 12, borderLeftWidth: 2, borderLeftColor: Gray[40] },
  addressOnCard: { borderLeftColor: Gray[55] },
  line: { ...appFontStyle.Body["14_Regular"], minHeight: 20, color: Gray[80] },
  phone: { color: Gray[70] },
});
