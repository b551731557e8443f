import { onSignOut } from "./signOut";
import { VeskStorage, VeskStorageIds } from "./storage";

let signOuts = 0;
onSignOut(() => {
  signOuts += 1;
});

const isSignedIn = () => Boolean(VeskStorage.getString(VeskStorageIds.AccessToken));

/**
 * Returns a function that tells whether the session of this moment still lasts: nobody has signed in or out since. A
 * renewed token continues a session.
 */
export function watchSession() {
  const before = { signOuts, isSignedIn: isSignedIn() };
  return () => before.signOuts === signOuts && before.isSignedIn === isSignedIn();
}
