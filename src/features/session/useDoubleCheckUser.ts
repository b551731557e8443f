import { useLazyQuery } from "@apollo/client/react";
import { useCallback } from "react";
import { USER_GET_USER } from "@/api/graphql/documents/user";
import { setAttributionUser } from "@/platform/attribution";
import { isUserAgreedBrandPayTermsVar } from "@/state/brandPay";
import { handleUserVarSignIn, handleUserVarSignOut } from "@/state/session";
import { VeskStorage, VeskStorageIds } from "@/state/storage";

/** Makes sure of the signed-in person without touching anything but their record. */
export function useDoubleCheckUser() {
  const [fetchUser] = useLazyQuery(USER_GET_USER, { fetchPolicy: "network-only", errorPolicy: "all" });

  return useCallback(async () => {
    const { data, error } = await fetchUser();
    if (error) {
      isUserAgreedBrandPayTermsVar(false);
      if (error.message === "No auth token") handleUserVarSignOut();
      return;
    }
    if (!data?.userGetUser) return;
    if (data.userGetUser.id) setAttributionUser(data.userGetUser.id);
    await handleUserVarSignIn({
      ...data.userGetUser,
      userIsCompanyMember: data.userIsCompanyMember ?? false,
      accessToken: VeskStorage.getString(VeskStorageIds.AccessToken),
    });
  }, [fetchUser]);
}
