import { useEffect } from "react";
import { hideSplash } from "@/platform/splash";

const SHOWN_MS = 500;

export function useSplashScreen() {
  useEffect(() => {
    const timer = setTimeout(hideSplash, SHOWN_MS);
    return () => clearTimeout(timer);
  }, []);
}
