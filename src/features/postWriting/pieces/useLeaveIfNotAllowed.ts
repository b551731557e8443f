import { useNavigation } from "@react-navigation/native";
import { useEffect } from "react";
import { useMomentCheckAvailableUpsertPostAndComment } from "@/features/community/service/permissions";

/**
 * Goes back if the user is not allowed to write posts. The screen stays open if the permission cannot be fetched.
 * `onAnswer` must be memoised.
 */
export function useLeaveIfNotAllowed(onAnswer?: () => void) {
  const navigation = useNavigation();
  const { checkAvailableUpsertPostAndComment } = useMomentCheckAvailableUpsertPostAndComment();

  useEffect(() => {
    void checkAvailableUpsertPostAndComment().then((canWrite) => {
      if (canWrite !== undefined) onAnswer?.();
      if (canWrite === false && navigation.isFocused() && navigation.canGoBack()) navigation.goBack();
    });
  }, [navigation, onAnswer, checkAvailableUpsertPostAndComment]);
}
