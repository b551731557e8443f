import { trackErrorBase } from "@/api/graphql/errorReports";
import { signOutOfNaver } from "@/platform/naver";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { handleClearSellerCertificaiton } from "@/state/person/certification";

const { AccessToken, NaverUser, SellerCertifiedDone } = VeskStorageIds;

/**
 * Signs out, first at Naver where the person came from there: while that fails, the session goes on. Like the two
 * below it, it tells whether all was done, and leaves the person's record to `useSignOut`.
 */
export const logout = () =>
  succeeds(async () => {
    if (VeskStorage.getString(NaverUser)) {
      VeskStorage.delete(NaverUser);
      await signOutOfNaver();
    }
    forgetSession();
  });

export const delToken = () =>
  succeeds(async () => {
    forgetSession();
    await signOutOfNaver();
  });

export const retire = () => succeeds(forgetSession);

function forgetSession() {
  VeskStorage.delete(AccessToken);
  VeskStorage.delete(SellerCertifiedDone);
  handleClearSellerCertificaiton();
}

async function succeeds(end: () => void | Promise<void>): Promise<boolean> {
  try {
    await end();
    return true;
  } catch (error) {
    trackErrorBase({ error });
    return false;
  }
}
