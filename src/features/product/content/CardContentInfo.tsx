import { memo } from "react";
import { StyleSheet, Text, View } from "react-native";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { type ItemDto, ItemDto_Condition, itemDto_ConditionToJSON } from "@/api/protocol/records/item";
import type { SellingGetItemDetailResult_ItemInformationDescription } from "@/api/protocol/selling";
import { IconInfo18Gray } from "@/assets/icons/notices";
import { ItemDescription } from "@/features/product/content/ItemDescription";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { won } from "@/ui/format/number";
import { EnumSheetViewCategory, pushOntoModalStack } from "@/ui/overlay/modalStack/modalStack";
import { PressArea } from "@/ui/press/PressArea";

interface CardContentInfoProps {
  item?: ItemDto;
  itemInfo?: SellingGetItemDetailResult_ItemInformationDescription;
}

/** The item's condition, details of its original purchase, and the seller's description. */
export const CardContentInfo = memo(function CardContentInfo({ item, itemInfo }: CardContentInfoProps) {
  const bought = itemInfo?.whenToGetIt;
  const price = itemInfo?.whenPurchasePriceAmount ?? 0;
  const isExternal = item?.isExternalItem ?? false;

  return (
    <View style={styles.card}>
      <Text role="heading" style={styles.title}>
        상품 정보
      </Text>
      {item && !isExternal && item.condition !== ItemDto_Condition.UNKNOWN && <GradeRow condition={item.condition} />}
      {bought && <Fact name="구입시기" value={bought.value.slice(0, "2024-05".length)} />}
      {itemInfo?.whereToGetIt?.value ? <Fact name="구입장소" value={itemInfo.whereToGetIt.value} /> : null}
      {price > 0 && <Fact name="구입가격" value={won(price)} />}
      {!isExternal && itemInfo?.locationDescription?.value ? (
        <Fact name="직거래" value={itemInfo.locationDescription.value} />
      ) : null}
      {itemInfo?.description?.value ? <ItemDescription text={itemInfo.description.value} /> : null}
    </View>
  );
});

function Fact({ name, value }: { name: string; value: string }) {
  return (
    <View style={styles.row}>
      <Text style={styles.name}>{name}</Text>
      <Text style={[styles.text, styles.value]}>{value}</Text>
    </View>
  );
}

const gradeLabels: Partial<Record<ItemDto_Condition, string>> = {
  [ItemDto_Condition.SS]: "미사용 새 상품",
  [ItemDto_Condition.S]: "상태 최상",
  [ItemDto_Condition.A]: "상태 양호",
  [ItemDto_Condition.B]: "상태 보통",
  [ItemDto_Condition.V]: "빈티지",
};

function GradeRow({ condition }: { condition: ItemDto_Condition }) {
  const logEvent = useLogEvent();

  function openGuide() {
    logEvent({ event_id: EnumBrazeEventIds.TapConditionGuide });
    pushOntoModalStack({ category: EnumSheetViewCategory.ConditionSelect, viewOnly: true });
  }

  return (
    <View style={styles.row}>
      <Text style={styles.name}>상품등급</Text>
      <Text style={styles.text}>
        {itemDto_ConditionToJSON(condition)}
        {"  •  "}
        {gradeLabels[condition]}
      </Text>
      <PressArea label="상품 등급 안내" reach={10} style={styles.guide} onPress={openGuide}>
        <IconInfo18Gray />
      </PressArea>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { paddingTop: 16, paddingHorizontal: 20, paddingBottom: 40 },
  title: { ...fonts.label.semiBold17, marginBottom: 18, color: colors.gray.gray900 },
  row: { flexDirection: "row", alignItems: "flex-start", marginVertical: 2 },
  name: { ...fonts.bodyText.regular15, width: 72, color: colors.gray.gray600 },
  text: { ...fonts.bodyText.regular15, color: colors.gray.gray900 },
  value: { flex: 1, minHeight: 21 },
  guide: { marginLeft: 4, height: 21, justifyContent: "center" },
});
