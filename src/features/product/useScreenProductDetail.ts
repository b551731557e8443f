import { type RouteProp, useRoute } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { onGetApiData } from "@/api/gateway/client";
import { SellingGetItemDetailResult_Item } from "@/api/protocol/selling";
import type { ScreenParams } from "@/navigation/screenParams";

export async function onGetSellingItemDetail(itemId: string) {
  const { data } = await onGetApiData([{ sellingGetItemDetail: { itemId } }]);
  return data.results[0]?.sellingGetItemDetail?.item;
}

/** The card that opened the page shows at once; the server's word replaces it when it comes. */
export function useScreenProductDetail() {
  const { id, itemDtoData } = useRoute<RouteProp<ScreenParams, "ScreenProductDetail">>().params;
  const [sellingGetItemDetail, setSellingGetItemDetail] = useState(() =>
    SellingGetItemDetailResult_Item.create({ item: itemDtoData }),
  );

  useEffect(() => {
    if (!id) return;
    let isOpen = true;
    onGetSellingItemDetail(id)
      .then((detail) => {
        if (isOpen && detail) setSellingGetItemDetail(detail);
      })
      .catch(() => undefined);
    return () => {
      isOpen = false;
    };
  }, [id]);

  return { item: sellingGetItemDetail.item, sellingGetItemDetail, setSellingGetItemDetail };
}
