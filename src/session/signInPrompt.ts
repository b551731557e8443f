let openSignIn = () => {};
let canPrompt = true;

export function setSignInOpener(open: () => void) {
  openSignIn = open;
}

/** Opens the sign-in after the server has refused a request. Further refusals do not open it again. */
export function promptSignInOnce() {
  if (!canPrompt) return;
  canPrompt = false;
  openSignIn();
}

/** Called when the user retries something: the next refusal opens the sign-in again. */
export function allowSignInPrompt() {
  canPrompt = true;
}
