import type {
  NavigationAction,
  ParamListBase,
  Route,
  Router,
  RouterConfigOptions,
  StackNavigationState,
} from "@react-navigation/native";
import { EnumScreenNames, type RouteName } from "@/config/screenNames";
import { holdsWork } from "@/navigation/unfinished/openWork";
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

/** Shows a new purchase in place of the one that it replaces. All others open a further screen for another subject. */
const reusedScreens: readonly string[] = [EnumScreenNames.ScreenPurchase] satisfies RouteName[];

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
  const hasSubject = asked.name in subjectParams && !reusedScreens.includes(asked.name);
  return hasSubject && top?.name === asked.name && subjectOf(top) !== subjectOf(asked);
}

const isNavigate = (action: NavigationAction): action is { type: "NAVIGATE"; payload: Asked } =>
  action.type === "NAVIGATE";

/**
 * Brings a route to the top and closes what lies above it, except for unfinished work: that stays open beneath the
 * route, and going back returns to it.
 */
function showRoute<State extends StackState>(state: State, key: string): State {
  const index = state.routes.findIndex((route) => route.key === key);
  const shown = state.routes[index];
  if (!shown || index === state.index) return state;
  const above = state.routes.slice(index + 1);
  const kept = above.slice(0, above.findLastIndex(holdsWork) + 1);
  const routes = [...state.routes.slice(0, index), ...kept, shown];
  return { ...state, index: routes.length - 1, routes };
}

const tabsOf = ({ routes }: StackState) => routes.find(({ name }) => name === EnumScreenNames.NavigatorTabMain);

/** The library's rules, and these: a link closes no work, no screen is opened twice, and the tabs never close. */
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
    return original.getStateForAction(from, action, options);
  }

  return {
    getStateForRouteFocus: showRoute,

    getStateForAction(state, action, options) {
      const tabs = tabsOf(state);
      if (tabs && action.type === "POP_TO_TOP") return showRoute(state, tabs.key);

      const next = stateAfter(state, action, options);
      if (!tabs || !next || next.stale !== false || next.routes.some(({ key }) => key === tabs.key)) return next;
      // The tabs lay over unfinished work. Going back to it puts them beneath it again.
      return { ...next, index: next.index + 1, routes: [tabs, ...next.routes] };
    },
  };
}
