import { useNavigationState, useRoute } from "@react-navigation/native";

/** The name of the route beneath this screen; empty where the screen is the first of its stack. */
export function useOpenerName(): string {
  const { key } = useRoute();
  return useNavigationState(({ routes }) => routes[routes.findIndex((route) => route.key === key) - 1]?.name ?? "");
}
