import { useCallback } from "react";
import { useUserQuery } from "@/features/session/useUserQuery";
import { setAttributionUser } from "@/platform/attribution";
import { isUserAgreedBrandPayTermsVar } from "@/state/brandPay";
import { handleUserVarSignIn, handleUserVarSignOut } from "@/state/session";
import { VeskStorage, VeskStorageIds } from "@/state/storage";

/** Makes sure of the signed-in person without touching anything but their record. */
export function useDoubleCheckUser() {
  const { askForUser } = useUserQuery();

  return useCallback(async () => {
    const { data, error } = await askForUser();
    if (error) {
      isUserAgreedBrandPayTermsVar(false);
      if (error.message === "No auth token") handleUserVarSignOut();
    }
    if (!data?.userGetUser) return;
    if (data.userGetUser.id) setAttributionUser(data.userGetUser.id);
    await handleUserVarSignIn({
      ...data.userGetUser,
      userIsCompanyMember: data.userIsCompanyMember ?? false,
      accessToken: VeskStorage.getString(VeskStorageIds.AccessToken),
    });
  }, [askForUser]);
}
