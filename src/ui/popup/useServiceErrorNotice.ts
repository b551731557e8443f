import { useAtomValue } from "jotai";
import { serverlessAppControllerAtom } from "@/app/remoteSwitches/appController";
import { switchPlatform } from "@/app/remoteSwitches/remoteDocument";

/** Whether the operator's notice of a breakdown covers the app. */
export function useServiceErrorNotice(): boolean {
  const { serviceErrorNotice } = useAtomValue(serverlessAppControllerAtom);
  return serviceErrorNotice?.[switchPlatform]?.visible ?? false;
}
