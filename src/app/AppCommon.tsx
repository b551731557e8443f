import { useRestoreUser } from "@/app/startup/useRestoreUser";
import { useSplashScreen } from "@/app/startup/useSplashScreen";

/** The work of starting the app. Its effects run after those of every screen. */
export function AppCommon() {
  useSplashScreen();
  useRestoreUser();
  return null;
}
