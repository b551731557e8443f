import { useAtomValue } from "jotai";
import { useEffect } from "react";
import type { TypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { serverlessAppControllerAtom } from "@/state/remoteSwitches/appController";
import { switchPlatform } from "@/state/remoteSwitches/remoteDocument";
import { userVar } from "@/state/user/session";

/** Opens the outage notice, except for the users in `excludedIds`. An empty id there excludes visitors. */
export function useServiceErrorScreen(navigate: TypeCastedNavigate) {
  const { serviceErrorNotice } = useAtomValue(serverlessAppControllerAtom);

  useEffect(() => {
    if (!serviceErrorNotice?.[switchPlatform]?.visible) return;
    if (serviceErrorNotice.excludedIds?.includes(userVar()?.id ?? "")) return;
    navigate("ScreenErrorLoading");
  }, [serviceErrorNotice, navigate]);
}
