import { useNavigation } from "@react-navigation/native";
import { useEffect } from "react";
import { handleBackKey } from "@/navigation/back/handleBackKey";
import { setBackKeyPolicy } from "@/platform/backKey";

/** Handles the back key for the whole app: first the top layer and the screen's mode, then the screen, then "back". */
export function useBackHandler() {
  const navigation = useNavigation();
  useEffect(() => {
    function goBack() {
      if (!navigation.canGoBack()) return false;
      navigation.goBack();
      return true;
    }
    return setBackKeyPolicy({ before: handleBackKey, after: goBack });
  }, [navigation]);
}
