import { useNavigation } from "@react-navigation/native";
import { useCallback } from "react";
import { goToHome } from "@/routes/linkNavigator";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { useDebounced } from "@/ui/timing/debounce";

const HOME_DELAY_MS = 300;

/**
 * Returns a function that goes back one screen, or to Home if there is none. It ignores repeated presses on the way to
 * Home.
 */
export function useGoBack() {
  const navigation = useNavigation();
  const navigate = useTypeCastedNavigate();
  const goHome = useDebounced(() => goToHome({ navigate }), HOME_DELAY_MS);

  return useCallback(() => (navigation.canGoBack() ? navigation.goBack() : goHome()), [navigation, goHome]);
}
