import { useEffect, useState } from "react";
import { trackErrorBase } from "@/api/graphql/errorReports";
import { ALERT_GALLERY_PHRASE, offerSettings } from "@/features/photos/access/offerSettings";
import { getPhotoAccess, requestPhotoAccess } from "@/platform/photos";
import type { MediaAccess } from "@/platform/photos/types";

const canRead = (access: MediaAccess) => access === "granted" || access === "limited";

/** Offers the settings if access is denied or limited, but not right after the system's own permission dialog. */
export async function checkMediaLibraryPermissions(): Promise<boolean> {
  const access = await getPhotoAccess();
  if (access === "askable") return canRead(await requestPhotoAccess());
  if (access !== "granted") offerSettings(ALERT_GALLERY_PHRASE);
  return canRead(access);
}

/** Returns true once the photo library can be read. Requests access when the screen opens. */
export function useCheckPermission(): boolean {
  const [isGranted, setIsGranted] = useState(false);
  useEffect(() => {
    checkMediaLibraryPermissions().then(setIsGranted, (error) => trackErrorBase({ error }));
  }, []);
  return isGranted;
}
