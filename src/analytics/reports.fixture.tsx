import { act } from "react";
import { AppRegistry } from "react-native";
import { vi } from "vitest";

export type Report = Record<string, unknown>;

/** Collects what the app tells the outside services, by service. Whatever else it asks for does not exist. */
export function collectReports() {
  const reports: Record<string, Report[]> = {};
  vi.stubGlobal("fetch", async (address: string | URL, init?: RequestInit) => {
    const sink = /\/reports\/(\w+)/.exec(String(address))?.[1];
    if (!sink) return new Response(null, { status: 404 });
    reports[sink] = [...(reports[sink] ?? []), ...JSON.parse(String(init?.body))];
    return new Response();
  });
  return reports;
}

interface ScreenProps<Result> {
  useHook: () => Result;
  results: Result[];
}

function Screen<Result>({ useHook, results }: ScreenProps<Result>) {
  results.push(useHook());
  return null;
}

/** Runs a hook as a screen would that stays open. Gives what it returned, newest last. */
export function showHook<Result>(useHook: () => Result) {
  vi.stubGlobal("IS_REACT_ACT_ENVIRONMENT", true);
  const results: Result[] = [];
  AppRegistry.registerComponent("screen", () => Screen);
  const screen = {
    rootTag: document.body.appendChild(document.createElement("div")),
    initialProps: { useHook, results },
  };
  act(() => AppRegistry.runApplication("screen", screen));
  return results;
}
