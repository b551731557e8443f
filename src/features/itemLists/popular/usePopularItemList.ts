import { useQuery } from "@apollo/client/react";
import { USER_GET_DESIGNER } from "@/api/graphql/documents/designer";
import { usePageFilter } from "@/features/filters/usePageFilter";
import { byReturnedParams } from "@/features/items/grid/paging";
import { useItemSearch } from "@/features/items/grid/useItemSearch";
import { useRouteParam } from "@/routes/useRouteParam";
import { defaultSearchParams } from "@/state/search/searchParams";
import { toSearchFilter } from "@/state/search/searchRequest";

export function usePopularItemList() {
  const { title, product, designerId } = useRouteParam("ScreenPopularItemList");
  const { filterType, sections } = usePageFilter("brandEndPopular");
  const list = useItemSearch(
    { ...defaultSearchParams, ...toSearchFilter(sections), productIds: [product.id] },
    { paging: byReturnedParams, keepsFollowCounts: true, enabled: Boolean(product.id) },
  );

  const brand = useQuery(USER_GET_DESIGNER, { variables: { userGetDesignerInput: { designerId } } });
  const brandName = brand.data?.userGetDesigner?.name;
  const imageUrl = product.thumbnailImage?.url || product.mostViewedItemThumbnailImage?.url;
  const heading = imageUrl && product.name && brandName ? { imageUrl, name: product.name, brandName } : undefined;

  return { title, heading, filterType, list };
}
