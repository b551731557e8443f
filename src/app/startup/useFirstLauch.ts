import { useEffect } from "react";
import { useDeviceTracking } from "@/features/session/device/useDeviceTracking";
import { VeskStorage, VeskStorageIds } from "@/session/storage";

/** Reports each installation to the server once. */
export function useFirstLauch() {
  const { onUserCreateDeviceWithFirstConnect } = useDeviceTracking();

  useEffect(() => {
    if (VeskStorage.getBoolean(VeskStorageIds.AlreadyLaunch)) return;
    VeskStorage.set(VeskStorageIds.AlreadyLaunch, true);
    onUserCreateDeviceWithFirstConnect().catch(() => undefined);
  }, [onUserCreateDeviceWithFirstConnect]);
}
