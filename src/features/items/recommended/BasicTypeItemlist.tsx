/*
 * Shows a block of recommended items as wrapped rows of cards under a title. If enabled, an arrow
 * in the header and a button below the cards both open the full list for the first item's product,
 * each logging its own event first. Taps on single cards are handled by `ItemListCard`.
 */
import { memo } from "react";
import { StyleSheet, Text, useWindowDimensions, View } from "react-native";
import { EnumBrazeEventIds } from "@/analytics/events";
import type { EventProperties } from "@/analytics/logEvent";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import type { ItemDto } from "@/api/protocol/records/item";
import { cardsInRow } from "@/features/items/card/SmallCard";
import { BlockHeader } from "@/features/items/recommended/BlockHeader";
import { ItemListCard } from "@/features/items/recommended/ItemListCard";
import { useMoveToScreenCurationItemList } from "@/features/items/recommended/useMoveToScreenCurationItemList";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { isWide } from "@/tokens/screenSize";
import { Divider } from "@/ui/layout/Divider";
import { PressArea } from "@/ui/press/PressArea";

interface BasicTypeItemlistProps {
  /**
   * `memo` compares this by reference, so a new array with the same items renders the block again.
   */
  items: ItemDto[];
  title: string;
  /** Shows the buttons that open the list of all items of the model. */
  isEnableButton?: boolean;
  amplitudeReferral?: EventProperties["screen"];
}

/** Recommended items in rows. */
export const BasicTypeItemlist = memo(function BasicTypeItemlist(props: BasicTypeItemlistProps) {
  const { items, title, isEnableButton = false, amplitudeReferral } = props;
  // Follows changes of the window size, whereas the cards have the fixed `cardWidth` from
  // `ItemListCard`.
  const { width } = useWindowDimensions();
  const logEvent = useLogEvent();
  const openCuration = useMoveToScreenCurationItemList();
  // Too few items for one full row hide the whole block, divider included. If three cards fit, two
  // items show nothing. The check must stay below the hooks, which have to run in the same order
  // on every render.
  if (items.length < cardsInRow(width)) return null;

  // The first item stands for the whole block: the list is opened for it and takes its product's
  // name as title. A block with mixed products would therefore open the list of just the first.
  const [item] = items;
  const showAll = () => openCuration({ item, curationTitle: item?.product?.name });

  // Reports `TapMoreItems` with the screen, while the button reports `TapAllItems` without one,
  // which keeps the two ways to the list apart in the analytics.
  function tapArrow() {
    const screen = EnumAmplitudeReferral.ProductDetailPage;
    logEvent({ event_id: EnumBrazeEventIds.TapMoreItems, screen, section: title });
    showAll();
  }

  function tapButton() {
    logEvent({ event_id: EnumBrazeEventIds.TapAllItems, section: title });
    showAll();
  }

  // At most 10 items are shown on a wide screen and 12 on others; the rest are dropped here. Item
  // IDs serve as keys, so they must be unique within the block.
  return (
    <>
      <Divider height={8} width={width} />
      <View style={styles.block}>
        <BlockHeader title={title} onMore={isEnableButton ? tapArrow : undefined} />
        <View style={styles.cards}>
          {items.slice(0, isWide(width) ? 10 : 12).map((shown) => (
            <ItemListCard
              key={shown.id}
              item={shown}
              title={title}
              listType="basic"
              amplitudeReferral={amplitudeReferral}
            />
          ))}
        </View>
        {isEnableButton && (
          <PressArea style={styles.button} onPress={tapButton}>
            <Text style={styles.label}>상품 전체 보기</Text>
          </PressArea>
        )}
      </View>
    </>
  );
});

const styles = StyleSheet.create({
  block: { paddingTop: 16, paddingBottom: 32 },
  cards: { paddingHorizontal: 16, flexDirection: "row", flexWrap: "wrap" },
  button: {
    height: 48,
    marginHorizontal: 20,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderRadius: 2,
    borderColor: colors.gray.gray400,
  },
  label: { ...fonts.label.semiBold15, color: colors.gray.gray900 },
});
