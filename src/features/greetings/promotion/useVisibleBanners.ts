import { useAtomValue } from "jotai";
import { useEffect, useState } from "react";
import { getCurrentServerTime } from "@/api/gateway/serverTime";
import { serverlessHomeBottomSheetAtom } from "@/state/remoteSwitches/homeBottomSheet";

const time = (instant: string | number | undefined) => new Date(instant ?? Number.NaN).getTime();

/** The banners whose time it is by the server's clock. Without that clock there are none. */
export function useVisibleBanners() {
  const { banners } = useAtomValue(serverlessHomeBottomSheetAtom);
  const [visible, setVisible] = useState<NonNullable<typeof banners>>([]);

  useEffect(() => {
    if (!banners?.length) return;
    let isWanted = true;
    const choose = async () => {
      const now = (await getCurrentServerTime())?.now ?? 0;
      if (isWanted && now > 0)
        setVisible(banners.filter(({ fromAt, endAt }) => time(fromAt) < now && now < time(endAt)));
    };
    choose().catch(() => undefined);
    return () => {
      isWanted = false;
    };
  }, [banners]);

  return visible;
}

export type PromotionalBanner = ReturnType<typeof useVisibleBanners>[number];
