import { App } from "@/app/App";

interface LaunchProps {
  isHeadless?: boolean;
}

/** What the system launches. A launch in the background, by a push, draws nothing. */
export function HeadlessCheck({ isHeadless }: LaunchProps) {
  return isHeadless ? null : <App />;
}
