import { askToSignIn } from "@/navigation/links/signInGate";
import { userVar } from "@/state/person/session";

/** Acts at once for whoever is signed in. A visitor signs in first, and need not tap again. */
export function whenSignedIn(act: () => unknown, afterSignIn = act) {
  return userVar()?.id ? act() : askToSignIn(afterSignIn);
}
