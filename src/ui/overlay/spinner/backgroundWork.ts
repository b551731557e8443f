import { makeVar } from "@apollo/client/cache";
import { isPromise } from "@/ui/timing/isPromise";

interface BackgroundWork {
  work: Promise<unknown>;
  /** Whether the user is still on the screen where the work started. */
  isUserWaiting: () => boolean;
}

/** Work that no button can show, for example because its popup has closed or because a notification started it. */
export const backgroundWorkVar = makeVar<BackgroundWork | undefined>(undefined);

/** Shows a spinner until the promise settles or the user goes to another screen. */
export function showSpinnerUntilDone(work: unknown, isUserWaiting: () => boolean) {
  if (!isPromise(work)) return;
  backgroundWorkVar({ work, isUserWaiting });
  void work.finally(() => {
    if (backgroundWorkVar()?.work === work) backgroundWorkVar(undefined);
  });
}
