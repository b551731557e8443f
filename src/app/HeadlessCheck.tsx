import { useEffect, useState } from "react";
import { Platform } from "react-native";
import { App } from "@/app/App";
import { loadFonts } from "@/ui/fonts/loadFonts";

interface LaunchProps {
  isHeadless?: boolean;
}

/** What the system launches. A launch in the background, by a push, draws nothing. */
export function HeadlessCheck({ isHeadless }: LaunchProps) {
  return isHeadless ? null : <AppWithFonts />;
}

/** A phone lays text out once, so it waits behind the splash screen. A browser draws anew when a face arrives. */
function AppWithFonts() {
  const [isReady, setReady] = useState(Platform.OS === "web");

  useEffect(() => {
    loadFonts()
      .catch(() => undefined)
      .finally(() => setReady(true));
  }, []);

  return isReady ? <App /> : null;
}
