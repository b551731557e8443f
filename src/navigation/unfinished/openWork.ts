import type { NavigationAction, NavigationState, PartialState, Route } from "@react-navigation/native";

import { handleOpenToastMessage } from "@/ui/overlay/toast/toast";

/** Kinds of work that can be open only once, because their screens share state. */
export type SharedWork = "post";

interface Work {
  shared?: SharedWork;
  /** Afterwards the screen closes without a question. */
  finish: () => void;
}

/** The open screens with unfinished work or a payment, by route key, oldest first. */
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

/** True if closing the route would lose unfinished work in its screen or in a nested navigator. */
export function holdsWork({ key, state }: OpenRoute): boolean {
  return (key !== undefined && openWork.has(key)) || (state?.routes ?? []).some(holdsWork);
}

export const hasOpenWork = () => openWork.size > 0;

/** Marks work as finished: that of one screen, all steps of a shared work, or all work. The screens stay open. */
export function finishWork(which: { routeKey: string } | { shared: SharedWork } | "all") {
  for (const [key, work] of [...openWork]) {
    const isSelected = which === "all" || ("shared" in which ? work.shared === which.shared : key === which.routeKey);
    if (isSelected) work.finish();
  }
}

/** Shows the tabs and closes all other screens without unfinished work. */
export const SHOW_TABS = "SHOW_TABS";
/** Returns to an open screen by its route key. */
export const SHOW_ROUTE = "SHOW_ROUTE";

interface Dispatcher {
  dispatch: (action: NavigationAction) => void;
}

const resumedText: Record<SharedWork, string> = { post: "작성 중이던 글로 돌아왔습니다." };

/** Returns to the open screen of a shared work and shows a toast. Returns false if there is none. */
export function resumeWork(shared: SharedWork, navigation: Dispatcher): boolean {
  const key = [...openWork.entries()].findLast(([, work]) => work.shared === shared)?.[0];
  if (!key) return false;
  navigation.dispatch({ type: SHOW_ROUTE, payload: { key } });
  handleOpenToastMessage(resumedText[shared]);
  return true;
}
