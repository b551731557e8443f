import { askToSignIn } from "@/navigation/links/signInGate";
import { isSignedIn } from "@/state/person/session";

/** Acts at once for whoever is signed in. A visitor signs in first, and need not tap again. */
export function whenSignedIn(act: () => unknown, afterSignIn = act) {
  return isSignedIn() ? act() : askToSignIn(afterSignIn);
}
