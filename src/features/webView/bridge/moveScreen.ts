import { CommonActions } from "@react-navigation/native";
import { EnumScreenNames } from "@/config/screenNames";
import type { Navigation } from "@/features/webView/bridge/host";
import type { Payload } from "@/features/webView/bridge/message";

const routeNames: readonly string[] = Object.values(EnumScreenNames);

const isRouteName = (name: unknown): name is string => typeof name === "string" && routeNames.includes(name);

/** Returns a function that opens the requested screen, or undefined if its stack does not exist. */
export function createMove({ stack, screen }: Payload, navigation: Pick<Navigation, "dispatch">) {
  if (!isRouteName(stack)) return undefined;
  const params = { screen: isRouteName(screen) ? screen : undefined, initial: false };
  return () => navigation.dispatch(CommonActions.navigate(stack, params));
}
