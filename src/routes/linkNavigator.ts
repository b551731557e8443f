import { type NavigationAction, type NavigationProp, StackActions } from "@react-navigation/native";
import { EnumScreenNames } from "@/config/screenNames";
import { type TypeCastedNavigate, typeCastedNavigate } from "@/routes/useTypeCastedNavigate";

/** The navigation functions for links. */
export interface LinkNavigator {
  navigate: TypeCastedNavigate;
  /** Opens a new screen even if one with this name is already open. */
  push: TypeCastedNavigate;
  dispatch: (action: NavigationAction) => void;
}

export function linkNavigator(navigation: Parameters<typeof typeCastedNavigate>[0]): LinkNavigator {
  return {
    navigate: typeCastedNavigate(navigation),
    push: (name, ...[params]) => navigation.dispatch(StackActions.push(name, params)),
    dispatch: navigation.dispatch,
  };
}

export function goToHome({ navigate }: Pick<LinkNavigator, "navigate">) {
  navigate(EnumScreenNames.StackHome, { screen: EnumScreenNames.ScreenHome, initial: true, pop: true });
}

/** Goes back one screen, or to Home if there is none. */
export function goBackOrHome(navigation: Pick<NavigationProp<object>, "dispatch" | "canGoBack" | "goBack">) {
  if (navigation.canGoBack()) navigation.goBack();
  else goToHome(linkNavigator(navigation));
}
