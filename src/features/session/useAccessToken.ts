import { useEffect, useState } from "react";
import { VeskStorage, VeskStorageIds } from "@/session/storage";

/** Returns the token that was stored when the component mounted. */
export function useAccessToken() {
  const [accessToken, setAccessToken] = useState<string>();
  useEffect(() => setAccessToken(VeskStorage.getString(VeskStorageIds.AccessToken)), []);
  return accessToken;
}
