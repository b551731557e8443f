import type { NavigationAction, NavigationState, PartialState, Route } from "@react-navigation/native";

import { handleOpenToastMessage } from "@/ui/popup/toast";

/** Work of which the app can hold only one at a time, because its screens share their state. */
export type SharedWork = "post";

interface Work {
  shared?: SharedWork;
  /** From then on the screen closes without a question. */
  finish: () => void;
}

/** The open screens that hold unfinished work or a payment, by the key of their route. The last one was opened last. */
const openWork = new Map<string, Work>();

export function declareWork(routeKey: string, work: Work) {
  openWork.set(routeKey, work);
  return () => {
    if (openWork.get(routeKey) === work) openWork.delete(routeKey);
  };
}

export type OpenRoute = Omit<Route<string>, "key"> & {
  key?: string;
  state?: NavigationState | PartialState<NavigationState>;
};

/** True when the route's screen, or a screen of the navigator that it holds, would lose work if it were closed. */
export function holdsWork({ key, state }: OpenRoute): boolean {
  return (key !== undefined && openWork.has(key)) || (state?.routes ?? []).some(holdsWork);
}

export const hasOpenWork = () => openWork.size > 0;

/** Declares as done: the work of one screen, all steps of a shared work, or all work. The screens stay open. */
export function finishWork(which: { routeKey: string } | { shared: SharedWork } | "all") {
  for (const [key, work] of [...openWork]) {
    const isMeant = which === "all" || ("shared" in which ? work.shared === which.shared : key === which.routeKey);
    if (isMeant) work.finish();
  }
}

/** Closes every screen over the tabs, and what lies beneath them. */
export const SHOW_TABS = "SHOW_TABS";
/** Returns to an open screen by the key of its route. */
export const SHOW_ROUTE = "SHOW_ROUTE";

interface Dispatcher {
  dispatch: (action: NavigationAction) => void;
}

const resumedText: Record<SharedWork, string> = { post: "작성 중이던 글로 돌아왔습니다." };

/** Returns to the shared work that is open, and says so. False when there is none, and a new one may begin. */
export function resumeWork(shared: SharedWork, navigation: Dispatcher): boolean {
  const key = [...openWork.entries()].findLast(([, work]) => work.shared === shared)?.[0];
  if (!key) return false;
  navigation.dispatch({ type: SHOW_ROUTE, payload: { key } });
  handleOpenToastMessage(resumedText[shared]);
  return true;
}
