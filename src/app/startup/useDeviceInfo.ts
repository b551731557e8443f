import { useEffect } from "react";
import { getDeviceInfo } from "@/features/session/device/getDeviceInfo";
import { deviceInfo } from "@/state/shell/device";

export function useDeviceInfo() {
  useEffect(() => {
    getDeviceInfo()
      .then((value) => deviceInfo({ value }))
      .catch(() => undefined);
  }, []);
}
