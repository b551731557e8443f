import { useAtomValue } from "jotai";
import { serverlessAppControllerAtom } from "@/state/remoteSwitches/appController";
import { switchPlatform } from "@/state/remoteSwitches/remoteDocument";

/** Whether the service outage notice covers the app. */
export function useServiceErrorNotice(): boolean {
  const { serviceErrorNotice } = useAtomValue(serverlessAppControllerAtom);
  return serviceErrorNotice?.[switchPlatform]?.visible ?? false;
}
