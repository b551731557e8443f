import { trackErrorBase } from "@/api/graphql/errorReports";
import { signOutOfNaver } from "@/platform/naver";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { handleClearSellerCertificaiton } from "@/state/user/certification";

const { AccessToken, NaverUser, SellerCertifiedDone } = VeskStorageIds;

/**
 * Ends the session. Signs out of Naver first if the user has signed in there, and keeps the session if that fails.
 * This function and the next two resolve to false after a failure. They do not remove the user's data: see `useSignOut`.
 */
export const logout = () =>
  runAndCheckSuccess(async () => {
    if (VeskStorage.getString(NaverUser)) {
      VeskStorage.delete(NaverUser);
      await signOutOfNaver();
    }
    clearSession();
  });

export const delToken = () =>
  runAndCheckSuccess(async () => {
    clearSession();
    await signOutOfNaver();
  });

export const retire = () => runAndCheckSuccess(clearSession);

function clearSession() {
  VeskStorage.delete(AccessToken);
  VeskStorage.delete(SellerCertifiedDone);
  handleClearSellerCertificaiton();
}

async function runAndCheckSuccess(end: () => void | Promise<void>): Promise<boolean> {
  try {
    await end();
    return true;
  } catch (error) {
    trackErrorBase({ error });
    return false;
  }
}
