import { useEffect, useState } from "react";
import { VeskStorage, VeskStorageIds } from "@/session/storage";

/** The token stored when the component was first shown. */
export function useAccessToken() {
  const [accessToken, setAccessToken] = useState<string>();
  useEffect(() => setAccessToken(VeskStorage.getString(VeskStorageIds.AccessToken)), []);
  return accessToken;
}
