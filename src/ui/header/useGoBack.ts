import { useNavigation } from "@react-navigation/native";
import { useCallback } from "react";
import { goToHome } from "@/routes/linkNavigator";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { useDebounced } from "@/ui/timing/debounce";

const HOME_DELAY_MS = 300;

/** One screen back. Where there is none, Home opens, once however often one presses. */
export function useGoBack() {
  const navigation = useNavigation();
  const navigate = useTypeCastedNavigate();
  const goHome = useDebounced(() => goToHome({ navigate }), HOME_DELAY_MS);

  return useCallback(() => (navigation.canGoBack() ? navigation.goBack() : goHome()), [navigation, goHome]);
}
