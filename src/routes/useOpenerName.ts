import { useNavigationState, useRoute } from "@react-navigation/native";

/** Returns the name of the route below this screen, or an empty string if there is none. */
export function useOpenerName(): string {
  const { key } = useRoute();
  return useNavigationState(({ routes }) => routes[routes.findIndex((route) => route.key === key) - 1]?.name ?? "");
}
