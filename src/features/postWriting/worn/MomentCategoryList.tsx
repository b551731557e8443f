import { useEffect, useRef } from "react";
import type { ScrollView } from "react-native";
import { BtnDeleteSearch } from "@/assets/icons/search";
import { CategoryItemView, WornRow } from "@/features/community/detail/WornRow";
import { deleteWornItem } from "@/features/postWriting/worn/wornItems";
import type { WornItemGroup } from "@/state/writing/postDraft";
import { PressArea } from "@/ui/press/PressArea";

const LAYOUT_DELAY_MS = 200;

/** The worn items of one category. Scrolls to the end when an item is added. */
export function MomentCategoryList({ itemModel: { categoryName, designersAndLineups } }: { itemModel: WornItemGroup }) {
  const row = useRef<ScrollView>(null);
  const count = designersAndLineups.length;
  const previousCount = useRef(0);
  useEffect(() => {
    const hasGrown = count > previousCount.current;
    previousCount.current = count;
    if (!hasGrown) return;
    const timer = setTimeout(() => row.current?.scrollToEnd(), LAYOUT_DELAY_MS);
    return () => clearTimeout(timer);
  }, [count]);

  return (
    <WornRow ref={row} categoryName={categoryName ?? ""}>
      {designersAndLineups.map((item) => (
        <CategoryItemView key={`${item.designerId} ${item.lineupId} ${item.lineupName}`} item={item}>
          <PressArea kind="delete" label={`${item.lineupName} 삭제`} reach={10} onPress={() => deleteWornItem(item)}>
            <BtnDeleteSearch />
          </PressArea>
        </CategoryItemView>
      ))}
    </WornRow>
  );
}
