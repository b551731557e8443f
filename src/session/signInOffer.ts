let openSignIn = () => {};
let isDue = true;

/** Sets what opens the sign-in. */
export function provideSignIn(open: () => void) {
  openSignIn = open;
}

/** The server has refused a request because the user has to sign in again. They are asked once, not for each request. */
export function offerSignIn() {
  if (!isDue) return;
  isDue = false;
  openSignIn();
}

/** The user has tried something again: if that needs a session, the sign-in is offered again. */
export function allowSignInOffer() {
  isDue = true;
}
