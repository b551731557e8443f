/*
 * Shows what a request is about and how far it has come: brand, name and date, then the
 * description, the steps and, while a parcel is awaited, a countdown. The content is derived from
 * the request at each render, so when the countdown calls refresh at its end, the next render
 * leaves it out.
 */
import { StyleSheet, Text, View } from "react-native";
import { PbRequestedItemStatusEnum } from "@/api/graphql/consignmentEnums";
import { DescriptionSection } from "@/features/consignment/history/DescriptionSection";
import { ShipByCountdown } from "@/features/consignment/history/ShipByCountdown";
import { StepProgressBar } from "@/features/consignment/history/StepProgressBar";
import { isShipByExpired, shipByDeadline } from "@/features/consignment/rules/deadlines";
import { progressOf } from "@/features/consignment/rules/progress";
import type { RequestProps } from "@/features/consignment/service/requestedItem";
import { colors as designColors } from "@/tokens/designColors";
import { appFontStyle } from "@/tokens/designFonts";
import { getNowTimeFormatAtMonth } from "@/ui/format/dateTexts";
import { ImageAvatar } from "@/ui/picture/ImageAvatar";

/** The upper part of a request's card. */
export function ContentProductInfo({ commissionItem, refresh }: RequestProps) {
  const { designer, productName, createdAt, status } = commissionItem;
  // With || an empty name falls back to "기타" too, not just a missing designer or a null name.
  const brand = designer?.name?.toUpperCase() || "기타";
  // The status can still be PreConfirm after the deadline, until new data arrives, so the time is
  // checked as well. Exactly at the deadline a parcel is still awaited; a millisecond later it
  // isn't.
  const awaitsParcel = status === PbRequestedItemStatusEnum.PreConfirm && !isShipByExpired(commissionItem);

  return (
    <>
      <View style={styles.header}>
        <ImageAvatar size={28} imageUri={designer?.logo} label={brand} />
        <Text numberOfLines={1} style={styles.name}>{`${brand}, ${productName}`}</Text>
        <Text style={styles.date}>{getNowTimeFormatAtMonth(createdAt)}</Text>
      </View>
      <DescriptionSection commissionItem={commissionItem} />
      <StepProgressBar {...progressOf(commissionItem)} />
      {awaitsParcel && <ShipByCountdown deadline={shipByDeadline(commissionItem)} refresh={refresh} />}
    </>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: "row", alignItems: "center", gap: 8 },
  name: { ...appFontStyle.Body["14_Medium"], flex: 1, color: designColors.Gray[80] },
  date: { ...appFontStyle.Caption["12_Regular"], color: designColors.Gray[70] },
});
