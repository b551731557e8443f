import { useEffect, useState } from "react";
import { trackErrorBase } from "@/api/graphql/errorReports";
import { ALERT_GALLERY_PHRASE, offerSettings } from "@/features/photos/access/offerSettings";
import { getPhotoAccess, requestPhotoAccess } from "@/platform/photos";
import type { MediaAccess } from "@/platform/photos/types";

const mayRead = (access: MediaAccess) => access === "granted" || access === "limited";

/** Whoever has only just answered the system's question is not sent to the settings on top of it. */
export async function checkMediaLibraryPermissions(): Promise<boolean> {
  const access = await getPhotoAccess();
  if (access === "askable") return mayRead(await requestPhotoAccess());
  if (access !== "granted") offerSettings(ALERT_GALLERY_PHRASE);
  return mayRead(access);
}

/** True once the photo library may be read. Asks once, when the screen opens. */
export function useCheckPermission(): boolean {
  const [isGranted, setIsGranted] = useState(false);
  useEffect(() => {
    checkMediaLibraryPermissions().then(setIsGranted, (error) => trackErrorBase({ error }));
  }, []);
  return isGranted;
}
