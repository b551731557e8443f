import { useEffect } from "react";
import { USER_LIST_DESIGNERS } from "@/api/graphql/documents/designer";
import { useNetworkAwareQuery } from "@/api/graphql/useNetworkAwareQuery";
import { indexBrands } from "@/features/filters/brandIndex";
import { changeFilter, selectableDesignersVar } from "@/features/filters/modal/filterTargets";
import { useRunInPage } from "@/state/pageVar";
import type { EnumFilterTarget } from "@/state/search/filterModals";

/** Loads the brands and their initials if the row has a brand chip. */
export function useBrandDesignersLetter(target: EnumFilterTarget, hasBrandChip: boolean) {
  const brands = useNetworkAwareQuery(USER_LIST_DESIGNERS, { skip: !hasBrandChip }).data?.userListDesigners;
  const runInPage = useRunInPage();

  useEffect(() => {
    if (!brands?.length) return;
    const { sorted, letters, letterIndices } = indexBrands(brands);
    const [firstLetter = ""] = letters;
    runInPage(() => changeFilter(target, () => ({ letters, letter: firstLetter, firstLetter, letterIndices })));
    selectableDesignersVar(sorted);
  }, [brands, target, runInPage]);
}
