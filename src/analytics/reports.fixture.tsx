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
