import { useNavigation } from "@react-navigation/native";
import { useEffect } from "react";
import { useMomentCheckAvailableUpsertPostAndComment } from "@/features/community/service/permissions";

/** Sends back whoever may not write. When the service does not say, the screen stays. Memoise `onAnswer`. */
export function useWritersOnly(onAnswer?: () => void) {
  const navigation = useNavigation();
  const { checkAvailableUpsertPostAndComment } = useMomentCheckAvailableUpsertPostAndComment();

  useEffect(() => {
    void checkAvailableUpsertPostAndComment().then((mayWrite) => {
      if (mayWrite !== undefined) onAnswer?.();
      if (mayWrite === false && navigation.isFocused() && navigation.canGoBack()) navigation.goBack();
    });
  }, [navigation, onAnswer, checkAvailableUpsertPostAndComment]);
}
