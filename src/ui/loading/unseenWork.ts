import { makeVar } from "@apollo/client/cache";
import { isPromise } from "@/ui/timing/isPromise";

interface UnseenWork {
  work: Promise<unknown>;
  /** Whether the user is still on the screen where the work began. */
  isWaitedFor: () => boolean;
}

/** What the user waits for although no button can show it: its popup has closed, or a notification was tapped. */
export const unseenWorkVar = makeVar<UnseenWork | undefined>(undefined);

/** Shows that the app is busy until the work has ended or failed, or the user has gone to another screen. */
export function showWork(work: unknown, isWaitedFor: () => boolean) {
  if (!isPromise(work)) return;
  unseenWorkVar({ work, isWaitedFor });
  void work.finally(() => {
    if (unseenWorkVar()?.work === work) unseenWorkVar(undefined);
  });
}
