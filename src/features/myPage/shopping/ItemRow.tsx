import type { PropsWithChildren } from "react";
import { FlatList, StyleSheet, useWindowDimensions } from "react-native";
import type { ItemDto } from "@/api/protocol/records/item";
import { cardWidthIn } from "@/features/items/card/SmallCard";
import { CardUserItemJVM } from "@/features/myPage/shopping/CardUserItemJVM";
import { Shimmer } from "@/ui/loading/Shimmer";

const SIDE = 20;
const GAP = 6;

/** A horizontal list of items. Shows the children if there are no items. */
export function ItemRow({ items, isLoading, children }: PropsWithChildren<{ items: ItemDto[]; isLoading: boolean }>) {
  const width = cardWidthIn(useWindowDimensions().width);

  if (items.length === 0) return isLoading ? <RowLoading width={width} /> : children;
  return (
    <FlatList
      horizontal
      data={items}
      initialNumToRender={6}
      windowSize={5}
      showsHorizontalScrollIndicator={false}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <CardUserItemJVM item={item} width={width} />}
      contentContainerStyle={styles.cards}
    />
  );
}

function RowLoading({ width }: { width: number }) {
  const height = width * 1.2;
  const blocks = [0, 1, 2, 3, 4, 5].flatMap((index) => {
    const x = SIDE + index * (width + GAP);
    return [{ x, y: 0, width, height }, ...[8, 26, 44].map((offset) => ({ x, y: height + offset, width, height: 14 }))];
  });

  return <Shimmer width={useWindowDimensions().width} height={height + 62} blocks={blocks} />;
}

const styles = StyleSheet.create({ cards: { gap: GAP, paddingHorizontal: SIDE } });
