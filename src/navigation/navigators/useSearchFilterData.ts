import { useEffect } from "react";
import { GET_SEARCH_FILTER } from "@/api/graphql/documents/designer";
import { useNetworkAwareQuery } from "@/api/graphql/useNetworkAwareQuery";
import { type CategoryGroup, categoryVar, designerVar } from "@/state/search/searchSelection";

interface Category {
  id: string;
  name: string;
  parentId?: string | null;
  children?: readonly { id: string }[] | null;
}

/** Returns one group for all categories, then one for each top category with its children. */
function getSettingCategory(categories: readonly Category[]): CategoryGroup[] {
  const groups = categories
    .filter((category) => !category.parentId || !category.children)
    .map(({ id, name, children }) => ({ id, name, value: [id, ...(children ?? []).map((child) => child.id)] }));
  return [{ id: "all", name: "모두보기", value: groups.flatMap((group) => group.value) }, ...groups];
}

/** Loads the categories and brands for search and filters as soon as there is a connection. */
export function useSearchFilterData() {
  const { data } = useNetworkAwareQuery(GET_SEARCH_FILTER);

  useEffect(() => {
    if (!data) return;
    categoryVar(getSettingCategory(data.userListCategories));
    designerVar(data.userListDesigners);
  }, [data]);
}
