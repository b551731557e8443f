import { type NavigationAction, type NavigationProp, StackActions } from "@react-navigation/native";
import { EnumScreenNames } from "@/config/screenNames";
import { type TypeCastedNavigate, typeCastedNavigate } from "@/routes/useTypeCastedNavigate";

/** How a link moves through the app. */
export interface LinkNavigator {
  navigate: TypeCastedNavigate;
  /** Opens a further screen even when one of the name is open already. */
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

/** One screen back; where there is none, to Home. */
export function goBackOrHome(navigation: Pick<NavigationProp<object>, "dispatch" | "canGoBack" | "goBack">) {
  if (navigation.canGoBack()) navigation.goBack();
  else goToHome(linkNavigator(navigation));
}
