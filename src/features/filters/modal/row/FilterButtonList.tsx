import { memo, useEffect } from "react";
import { StyleSheet } from "react-native";
import graphqlClient from "@/api/graphql/client";
import { USER_LIST_COLORS } from "@/api/graphql/documents/color";
import { FilterChipRow } from "@/features/filters/chips/FilterChipRow";
import { defaultSortOf } from "@/features/filters/modal/changes";
import { FilterButtonReset, FilterOnlyButton, FilterSelector } from "@/features/filters/modal/row/buttons";
import { useBrandDesignersLetter } from "@/features/filters/modal/row/useBrandDesignersLetter";
import { doNothing } from "@/state/doNothing";
import { EnumFilterCategory as Category, EnumFilterTarget } from "@/state/search/filterModals";

type Chip = "brand" | "condition" | "price" | "sort" | "color" | "consignment" | "transactionType";

interface FilterButtonListProps extends Partial<Record<Chip, boolean>> {
  target?: EnumFilterTarget;
  /** Whether the list shows new arrivals. Their default order is newest first. */
  newIn?: boolean;
}

const prefetchColors = () => void graphqlClient.query({ query: USER_LIST_COLORS }).catch(doNothing);

/** The filter chips above a list that uses `FilterModal`. */
export const FilterButtonList = memo(function FilterButtonList(props: FilterButtonListProps) {
  const { target = EnumFilterTarget.None, newIn = true, brand = false, ...chips } = props;
  useBrandDesignersLetter(target, brand);
  useEffect(prefetchColors, []);

  return (
    <FilterChipRow contentStyle={styles.chips}>
      <FilterButtonReset target={target} />
      {brand && <FilterSelector target={target} category={Category.Brand} defaultTitle="브랜드" />}
      {chips.condition && <FilterSelector target={target} category={Category.Condition} defaultTitle="상품 등급" />}
      {chips.price && <FilterSelector target={target} category={Category.Price} defaultTitle="가격" />}
      {chips.sort && (
        <FilterSelector
          target={target}
          category={Category.Sort}
          defaultTitle={defaultSortOf(target, newIn)}
          newIn={newIn}
        />
      )}
      {chips.color && <FilterSelector target={target} category={Category.Color} defaultTitle="색상" />}
      {chips.consignment && <FilterOnlyButton target={target} defaultTitle="검수비 무료" />}
      {chips.transactionType && (
        <FilterSelector target={target} category={Category.TransactionType} defaultTitle="거래방법" />
      )}
    </FilterChipRow>
  );
});

const styles = StyleSheet.create({ chips: { paddingTop: 12, paddingBottom: 8, paddingHorizontal: 10 } });
