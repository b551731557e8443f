import { useEffect } from "react";
import { VeskStorageIds } from "@/session/storage";
import { readStoredRecord } from "@/session/storedRecord";
import { userVar } from "@/state/user/session";
import type { UserRecord } from "@/state/user/userRecord";

/** Restores the user who was signed in when the app was last closed. */
export function useRestoreUser() {
  useEffect(() => {
    const user = readStoredRecord<UserRecord>(VeskStorageIds.UserInfo);
    if (user) userVar(user);
  }, []);
}
