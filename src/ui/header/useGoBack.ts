import { useNavigation } from "@react-navigation/native";
import { useCallback, useEffect, useRef } from "react";
import { goToHome } from "@/routes/linkNavigator";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";

const HOME_DELAY_MS = 300;

/** One screen back. Where there is none, Home opens, once however often one presses. */
export function useGoBack() {
  const navigation = useNavigation();
  const navigate = useTypeCastedNavigate();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  return useCallback(() => {
    if (navigation.canGoBack()) {
      navigation.goBack();
      return;
    }
    clearTimeout(timer.current);
    timer.current = setTimeout(() => goToHome({ navigate }), HOME_DELAY_MS);
  }, [navigation, navigate]);
}
