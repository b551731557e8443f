import type { NavigationAction, ParamListBase, Route, Router, StackNavigationState } from "@react-navigation/native";
import { createNativeStackNavigator, type NativeStackNavigationOptions } from "@react-navigation/native-stack";
import type { RouteName } from "@/config/screenNames";
import { RouteScreen } from "@/navigation/navigators/RouteScreen";
import type { RegisteredRoute, StackScreens } from "@/navigation/navigators/stackScreens";
import type { ScreenParams } from "@/routes/screenParams";

const Stack = createNativeStackNavigator<Record<RegisteredRoute, object | undefined>>();

interface Props {
  screens: StackScreens;
  screenOptions?: NativeStackNavigationOptions;
}

/** A stack navigator over a table. Headers are the screens' own affair unless a row says otherwise. */
export function ScreenStack({ screens, screenOptions }: Props) {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false, ...screenOptions }} UNSTABLE_router={returningRouter}>
      {screens.map(([name, options]) => (
        <Stack.Screen key={name} name={name} component={RouteScreen} options={options} />
      ))}
    </Stack.Navigator>
  );
}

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

/** What may hold a person's writing or a payment is never closed on the way back to a screen beneath it. */
const unfinished: readonly string[] = [
  "ScreenSignUpFront",
  "ScreenItemDraft",
  "ScreenPurchase",
  "ScreenPurchaseIamport",
  "ScreenTossQuickTransfer",
  "ScreenPurchaseComplete",
  "ScreenReviewForm",
  "StackForMoment",
  "ScreenMomentImageGallery",
  "ScreenMomentRegistration",
  "ScreenMomentModifyComment",
  "ScreenDidiRerudDeliveryRegistration",
  "ScreenVeskMile",
] satisfies RouteName[];

type Asked = Omit<Route<string>, "key">;

function subjectOf({ name, params = {}, path }: Asked) {
  const param = subjectParams[name];
  return JSON.stringify([name, path, param ? Reflect.get(params, param) : params]);
}

/** The place of the open screen that shows what is asked for; -1 when there is none to go back to. */
function placeToReturnTo(routes: readonly Asked[], asked: Asked) {
  // The parameters with which the community's stack was opened no longer say what it shows.
  if (asked.name === "StackForMoment") return -1;
  const named = routes.map((route) => route.name === asked.name && subjectOf(route) === subjectOf(asked));
  const place = named.lastIndexOf(true);
  return routes.slice(place + 1).some(({ name }) => unfinished.includes(name)) ? -1 : place;
}

const isNavigate = (action: NavigationAction): action is { type: "NAVIGATE"; payload: Asked } =>
  action.type === "NAVIGATE";

/** `navigate` goes back to an open screen of the same subject; the library alone would open a second one. */
function returningRouter<State extends StackNavigationState<ParamListBase>, Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> {
  return {
    getStateForAction(state, action, options) {
      const index = isNavigate(action) ? placeToReturnTo(state.routes, action.payload) : -1;
      const from = index < 0 ? state : { ...state, index, routes: state.routes.slice(0, index + 1) };
      return original.getStateForAction(from, action, options);
    },
  };
}
