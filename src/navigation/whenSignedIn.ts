import { handleloginPathSet, isSignedIn } from "@/state/user/session";
import { openLoginSheet } from "@/ui/overlay/modalStack/modalStack";

/** Runs the action if the user is signed in. Otherwise asks them to sign in, then runs `afterSignIn`. */
export function whenSignedIn(action: () => unknown, afterSignIn = action) {
  return isSignedIn() ? action() : askToSignIn(afterSignIn);
}

/** Opens the sign-in sheet. The action runs after the next sign-in, even if it is started from elsewhere. */
export function askToSignIn(action: () => unknown) {
  handleloginPathSet(async () => {
    await action();
  });
  openLoginSheet();
}
