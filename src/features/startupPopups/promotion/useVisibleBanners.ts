import { useAtomValue } from "jotai";
import { useEffect, useState } from "react";
import { getCurrentServerTime } from "@/api/gateway/serverTime";
import { serverlessHomeBottomSheetAtom } from "@/state/remoteSwitches/homeBottomSheet";

const toTimestamp = (instant: string | number | undefined) => new Date(instant ?? Number.NaN).getTime();

/** The banners that are active now by the server's clock. Empty if the server's time is unknown. */
export function useVisibleBanners() {
  const { banners } = useAtomValue(serverlessHomeBottomSheetAtom);
  const [visible, setVisible] = useState<NonNullable<typeof banners>>([]);

  useEffect(() => {
    if (!banners?.length) return;
    let isCurrent = true;
    const updateVisible = async () => {
      const now = (await getCurrentServerTime())?.now ?? 0;
      if (isCurrent && now > 0)
        setVisible(banners.filter(({ fromAt, endAt }) => toTimestamp(fromAt) < now && now < toTimestamp(endAt)));
    };
    updateVisible().catch(() => undefined);
    return () => {
      isCurrent = false;
    };
  }, [banners]);

  return visible;
}

export type PromotionalBanner = ReturnType<typeof useVisibleBanners>[number];
