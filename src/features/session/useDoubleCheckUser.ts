import { useCallback } from "react";
import { NOT_SIGNED_IN } from "@/api/serverError";
import { useUserQuery } from "@/features/session/useUserQuery";
import { setAttributionUser } from "@/platform/attribution";
import { handleUserVarSignOut, hasSessionEndedVar } from "@/session/signOut";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { isUserAgreedBrandPayTermsVar } from "@/state/buying/brandPay";
import { handleUserVarSignIn } from "@/state/user/session";

/** Returns a function that fetches the signed-in user and updates only the user's record. */
export function useDoubleCheckUser() {
  const { queryUser } = useUserQuery();

  return useCallback(async () => {
    const { data, error } = await queryUser();
    if (error) {
      isUserAgreedBrandPayTermsVar(false);
      if (error.message === NOT_SIGNED_IN && !hasSessionEndedVar()) handleUserVarSignOut();
    }
    if (!data?.userGetUser) return;
    if (data.userGetUser.id) setAttributionUser(data.userGetUser.id);
    await handleUserVarSignIn({
      ...data.userGetUser,
      userIsCompanyMember: data.userIsCompanyMember ?? false,
      accessToken: VeskStorage.getString(VeskStorageIds.AccessToken),
    });
  }, [queryUser]);
}
