import { vi } from "vitest";

export type Report = Record<string, unknown>;

/** Collects the reports that the app sends to outside services, by service. All other requests get a 404. */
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
