import { useReactiveVar } from "@apollo/client/react";
import { useAtomValue } from "jotai";
import { useEffect, useState } from "react";
import { enablePerformanceCollection } from "@/platform/performance";
import { serverlessAppControllerAtom } from "@/state/remoteSwitches/appController";
import { switchPlatform } from "@/state/remoteSwitches/remoteDocument";
import { deviceInfo } from "@/state/shell/device";
import { semanticVersionToInt } from "@/ui/format/version";

/** Checks whether the installed app is older than the required version. */
export function useCheckBinaryVersion() {
  const [binaryUpdate, setBinaryUpdate] = useState({ required: false, checked: false });
  const { value: device } = useReactiveVar(deviceInfo);
  const { ios, aos } = useAtomValue(serverlessAppControllerAtom).minAppBinaryVersion ?? {};

  useEffect(() => {
    if (!device) return;
    const check = async () => {
      await enablePerformanceCollection();
      if (!device.appVersion || !ios || !aos) return;
      const minimum = { ios, aos }[switchPlatform];
      const required = semanticVersionToInt(minimum) > semanticVersionToInt(device.appVersion);
      setBinaryUpdate({ required, checked: true });
    };
    check().catch(() => undefined);
  }, [device, ios, aos]);

  return { binaryUpdate };
}
