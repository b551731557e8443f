import { handleloginPathSet } from "@/state/person/session";
import { openLoginSheet } from "@/ui/popup/modalStack";

/** Opens the sign-in sheet. The action waits for the next sign-in, even one that starts from elsewhere. */
export function askToSignIn(action: () => unknown) {
  handleloginPathSet(async () => {
    await action();
  });
  openLoginSheet();
}
