import { useEffect, useState } from "react";
import { Platform } from "react-native";
import { App } from "@/app/App";
import { getAppState, onAppState } from "@/platform/appState";
import { loadFonts } from "@/ui/fonts/loadFonts";

interface LaunchProps {
  isHeadless?: boolean;
}

/** What the system launches. A launch in the background, by a push, draws nothing until a person opens the app. */
export function HeadlessCheck({ isHeadless = false }: LaunchProps) {
  const [isUnseen, setUnseen] = useState(isHeadless);

  // iOS keeps the app that it woke, and never takes the launch's word back.
  useEffect(() => {
    if (!isUnseen) return;
    if (getAppState() === "active") setUnseen(false);
    return onAppState((state) => setUnseen(state === "background"));
  }, [isUnseen]);

  return isUnseen ? null : <AppWithFonts />;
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
