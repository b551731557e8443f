import { onSignOut } from "./signOut";
import { VeskStorage, VeskStorageIds } from "./storage";

let signOuts = 0;
onSignOut(() => {
  signOuts += 1;
});

const isSignedIn = () => Boolean(VeskStorage.getString(VeskStorageIds.AccessToken));

/**
 * Returns a function that checks whether the session is still the same: nobody has signed in or out since this call.
 * A renewed token does not change the session.

 */
export function watchSession() {
  const before = { signOuts, isSignedIn: isSignedIn() };
  return () => before.signOuts === signOuts && before.isSignedIn === isSignedIn();
}
