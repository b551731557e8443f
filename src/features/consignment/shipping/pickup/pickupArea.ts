import { skipToken, useQuery } from "@apollo/client/react";
import { GET_CHECK_ISVALID_VESKMILE } from "@/api/graphql/documents/logistics";
import { logisticsOptions, showFailure } from "@/features/consignment/service/requests";
import { useIsLayerOpen } from "@/ui/overlay/layer/useLayer";
import { ask } from "@/ui/overlay/popup/ask";

const WAREHOUSE = "w2";

/**
 * Whether VESK's staff collect items in a postal code area. `readIsServed` waits for a pending request, and repeats a
 * failed one. It resolves to undefined after another failure, which it shows, and after the component was closed.
 */
export function usePickupArea(postalCode: string | undefined) {
  const { data, loading, error, refetch } = useQuery(
    GET_CHECK_ISVALID_VESKMILE,
    postalCode
      ? { ...logisticsOptions, variables: { userCheckIsValidVeskMileInput: { postalCode, warehouseId: WAREHOUSE } } }
      : skipToken,
  );
  const isOpen = useIsLayerOpen();
  const isServed = Boolean(postalCode) && data?.userCheckIsValidVeskMile === true;

  async function readIsServed() {
    if (!loading && !error) return isServed;
    try {
      const answer = await refetch();
      return isOpen() ? answer.data?.userCheckIsValidVeskMile === true : undefined;
    } catch (failure) {
      if (isOpen()) showFailure(failure);
      return undefined;
    }
  }

  return { isServed, readIsServed, error };
}

/** Shows a popup that pickup is not available. Calls `onAccepted` if the seller agrees to send the item by parcel. */
export async function showOutOfArea(onAccepted: () => void) {
  const isAccepted = await ask({
    title: "입력하신 주소는 현재 베스크 요원이\n방문 할 수 없는 지역입니다.",
    text: "현재 서울, 경기, 인천 외 지역에서는\n이용이 불가합니다.\n서비스 지역 확대를 위해 노력하겠습니다. 착불 택배로 상품을 발송해 주세요.",
  });
  if (isAccepted) onAccepted();
}
