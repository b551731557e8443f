import { useAtomValue } from "jotai";
import { useEffect } from "react";
import type { TypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { userVar } from "@/state/person/session";
import { serverlessAppControllerAtom } from "@/state/remoteSwitches/appController";
import { switchPlatform } from "@/state/remoteSwitches/remoteDocument";

/** Shows the notice of a breakdown to everyone whom the operator has not exempted. An empty id exempts visitors. */
export function useServiceErrorScreen(navigate: TypeCastedNavigate) {
  const { serviceErrorNotice } = useAtomValue(serverlessAppControllerAtom);

  useEffect(() => {
    if (!serviceErrorNotice?.[switchPlatform]?.visible) return;
    if (serviceErrorNotice.excludedIds?.includes(userVar()?.id ?? "")) return;
    navigate("ScreenErrorLoading");
  }, [serviceErrorNotice, navigate]);
}
