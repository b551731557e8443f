import { StyleSheet, Text } from "react-native";
import { PbRequestedItemStatusEnum } from "@/api/graphql/consignmentEnums";
import {
  BoxButtons,
  CustomButton,
  FreeFeeLine,
  GrayBoxContainer,
  InspectionFeeLine,
  Note,
  PriceLine,
} from "@/features/consignment/cards/blocks";
import { useBuyout } from "@/features/consignment/cards/useBuyout";
import type { RequestProps } from "@/features/consignment/service/requestedItem";
import { colors as designColors } from "@/tokens/designColors";
import { appFontStyle } from "@/tokens/designFonts";

/** VESK's offer to buy the item immediately. */
export function BuyoutBox(props: RequestProps) {
  const { status, buyoutCost, item, commissionPercentage } = props.commissionItem;
  const askToSellAtOnce = useBuyout(props);
  const commission = status === PbRequestedItemStatusEnum.Confirm ? "차등 적용" : `${commissionPercentage ?? 0}%`;

  return (
    <GrayBoxContainer>
      <PriceLine label="매입 견적" price={buyoutCost?.amount.toKRWon ?? ""}>
        <Text style={styles.badge}>빠른정산</Text>
      </PriceLine>
      <InspectionFeeLine price={item?.price} />
      <FreeFeeLine label="위탁 수수료" fee={commission} />
      <Note text={"* 베스크에서 직접 매입하여 즉시 판매가 완료되며,\n1영업일 이내 정산을 해드립니다."} />
      <BoxButtons>
        <CustomButton buttonText="즉시 판매 후 정산 받기" onPress={askToSellAtOnce} />
      </BoxButtons>
    </GrayBoxContainer>
  );
}

const styles = StyleSheet.create({
  badge: {
    ...appFontStyle.Caption["10_SemiBold"],
    paddingVertical: 2,
    paddingHorizontal: 5,
    borderRadius: 2,
    overflow: "hidden",
    color: designColors.BW[0],
    backgroundColor: designColors.Red[50],
  },
});
