import { useEffect } from "react";
import { userVar } from "@/state/session";
import { VeskStorageIds } from "@/state/storage";
import { readStoredRecord } from "@/state/storedRecord";
import type { UserRecord } from "@/state/userRecord";

/** Brings back the person who was signed in when the app was last closed. */
export function useRestoreUser() {
  useEffect(() => {
    const user = readStoredRecord<UserRecord>(VeskStorageIds.UserInfo);
    if (user) userVar(user);
  }, []);
}
