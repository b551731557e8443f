import { useEffect } from "react";
import { getDeviceInfo } from "@/app/startup/getDeviceInfo";
import { deviceInfo } from "@/state/device";

export function useDeviceInfo() {
  useEffect(() => {
    getDeviceInfo()
      .then((value) => deviceInfo({ value }))
      .catch(() => undefined);
  }, []);
}
