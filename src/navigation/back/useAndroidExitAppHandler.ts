import { useNavigation } from "@react-navigation/native";
import { useCallback, useRef } from "react";
import { useAndroidBackHandler } from "@/navigation/back/useAndroidBackHandler";
import { leaveApp } from "@/platform/backKey";
import { handleOpenToastMessage } from "@/ui/overlay/toast/toast";

const SECOND_PRESS_MS = 3000;

/** Closes the app when the back key is pressed twice, unless there is a previous screen. */
export function useAndroidExitAppHandler() {
  const navigation = useNavigation();
  const lastPress = useRef(0);

  useAndroidBackHandler(
    useCallback(() => {
      if (navigation.canGoBack()) return false;
      const now = Date.now();
      if (now - lastPress.current <= SECOND_PRESS_MS) {
        leaveApp();
        return true;
      }
      lastPress.current = now;
      handleOpenToastMessage("뒤로 가기를 한번 더 누르시면 앱이 종료됩니다.");
      return true;
    }, [navigation]),
  );
}
