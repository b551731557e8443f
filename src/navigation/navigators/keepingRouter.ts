import type {
  NavigationAction,
  ParamListBase,
  Route,
  Router,
  RouterConfigOptions,
  StackNavigationState,
} from "@react-navigation/native";
import { EnumScreenNames, type RouteName } from "@/config/screenNames";
import { holdsWork, SHOW_ROUTE, SHOW_TABS } from "@/navigation/unfinished/openWork";
import type { ScreenParams } from "@/routes/screenParams";

type Asked = Omit<Route<string>, "key">;
type StackState = StackNavigationState<ParamListBase>;

/** The parameter that says what a screen shows. Without a row, all of them do. */
const subjectParams: Partial<Record<string, string>> = {
  ScreenProductDetail: "id",
  ScreenBrandEnd: "designerId",
  ScreenLineup: "lineup",
  ScreenSeller: "id",
  ScreenChatRoom: "firebaseId",
  ScreenPurchase: "purchaseId",
  ScreenSellInfo: "purchaseId",
  ScreenMomentDetail: "postId",
} satisfies { [Name in RouteName]?: keyof ScreenParams[Name] };

/** Screens that are open once at most, because what they show is kept outside of them. */
const singleScreens: readonly string[] = [EnumScreenNames.ScreenPurchase] satisfies RouteName[];

function subjectOf({ name, params = {}, path }: Asked) {
  const param = subjectParams[name];
  return JSON.stringify([name, path, param ? Reflect.get(params, param) : params]);
}

/** The index of the open screen that shows what is asked for; -1 when there is none to go back to. */
function indexToReturnTo(routes: readonly Route<string>[], asked: Asked) {
  // The parameters with which the community's stack was opened no longer say what it shows.
  if (asked.name === EnumScreenNames.StackForMoment) return -1;
  const index = routes.findLastIndex((route) => route.name === asked.name && subjectOf(route) === subjectOf(asked));
  return routes.slice(index + 1).some(holdsWork) ? -1 : index;
}

/** True for another item, brand or post than the one on top, which stays open beneath it. */
function opensFurtherScreen(top: Asked | undefined, asked: Asked) {
  const hasSubject = asked.name in subjectParams && !singleScreens.includes(asked.name);
  return hasSubject && top?.name === asked.name && subjectOf(top) !== subjectOf(asked);
}

const isShowRoute = (action: NavigationAction): action is { type: string; payload: { key: string } } =>
  action.type === SHOW_ROUTE;

interface Navigate {
  type: "NAVIGATE";
  payload: Asked & { pop?: boolean };
  /** The key of the route that asks. Links and sheets have none. */
  source?: string;
}

const isNavigate = (action: NavigationAction): action is Navigate => action.type === "NAVIGATE";

const tabsOf = ({ routes }: StackState) => routes.find(({ name }) => name === EnumScreenNames.NavigatorTabMain);

/**
 * A link to a screen of a tab, which closes what lies above it there, closes no unfinished work: it opens the screen
 * once more. A screen or a sheet that returns to one beneath it may close its own work.
 */
function withoutClosingWork<Action extends Navigate>(state: StackState, action: Action): Action {
  const { payload, source } = action;
  const isLinkIntoTab = source === undefined && !tabsOf(state);
  const above = state.routes.slice(state.routes.findLastIndex(({ name }) => name === payload.name) + 1);
  return isLinkIntoTab && above.some(holdsWork) ? { ...action, payload: { ...payload, pop: false } } : action;
}

const upToLastWork = (routes: readonly Route<string>[]) => routes.slice(0, routes.findLastIndex(holdsWork) + 1);

/**
 * Brings a route to the top and closes what lies above it, except for unfinished work: that stays open beneath the
 * route, and going back returns to it.
 */
function showRoute<State extends StackState>(state: State, key: string): State {
  const index = state.routes.findIndex((route) => route.key === key);
  const shown = state.routes[index];
  if (!shown) return state;
  const below = state.routes.slice(0, index);
  const above = state.routes.slice(index + 1);
  const isTabs = shown === tabsOf(state);
  const routes = [...(isTabs ? upToLastWork([...below, ...above]) : [...below, ...upToLastWork(above)]), shown];
  return routes.length === state.routes.length && shown.key === state.routes[state.index]?.key
    ? state
    : withTabs(state, { ...state, index: routes.length - 1, routes });
}

/** The tabs never close. Where they lay over unfinished work, going back to it puts them beneath it again. */
function withTabs<State extends StackState>(before: StackState, after: State): State {
  const tabs = tabsOf(before);
  if (!tabs || after.routes.some(({ key }) => key === tabs.key)) return after;
  return { ...after, index: after.index + 1, routes: [tabs, ...after.routes] };
}

function withoutEarlierOne<State extends StackState>(state: State): State {
  const top = state.routes[state.index];
  if (!top || !singleScreens.includes(top.name)) return state;
  const routes = state.routes.filter((route) => route === top || route.name !== top.name);
  return { ...state, index: routes.length - 1, routes };
}

/** The library's rules, and these: a link closes no work, and no screen is opened twice. */
export function keepingRouter<State extends StackState, Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> {
  function stateAfter(state: State, action: Action, options: RouterConfigOptions) {
    if (!isNavigate(action)) return original.getStateForAction(state, action, options);
    if (opensFurtherScreen(state.routes[state.index], action.payload)) {
      return original.getStateForAction(state, { ...action, type: "PUSH" }, options);
    }
    const index = indexToReturnTo(state.routes, action.payload);
    const from = index < 0 ? state : { ...state, index, routes: state.routes.slice(0, index + 1) };
    return original.getStateForAction(from, withoutClosingWork(from, action), options);
  }

  return {
    getStateForRouteFocus: showRoute,

    shouldActionChangeFocus: (action) => action.type === SHOW_ROUTE || original.shouldActionChangeFocus(action),

    getStateForAction(state, action, options) {
      const tabs = tabsOf(state);
      if (tabs && (action.type === SHOW_TABS || action.type === "POP_TO_TOP")) return showRoute(state, tabs.key);
      if (isShowRoute(action)) {
        const { key } = action.payload;
        return state.routes.some((route) => route.key === key) ? showRoute(state, key) : null;
      }

      const next = stateAfter(state, action, options);
      return next?.stale === false ? withTabs(state, withoutEarlierOne(next)) : next;
    },
  };
}
