import { setTimeout as pause } from "node:timers/promises";
import { json, type Routes } from "./router";

/** How the network misbehaves, for tests and curious people. */
interface Fault {
  /** Milliseconds that each answer waits. */
  delay: number;
  /** The HTTP status that comes in place of the answer; 0 breaks the connection off. */
  fail?: number;
  /** How many requests are left to suffer from it. Absent: all, until it is lifted. */
  times?: number;
  /** Only addresses whose path contains this text. */
  path: string;
}

let fault: Fault | undefined;

/** Counts the request off, if the fault strikes it. The operator's own pages always get through. */
function strikes(path: string): boolean {
  if (!fault || path.startsWith("/operator/") || !path.includes(fault.path)) return false;
  if (fault.times === undefined) return true;
  fault.times -= 1;
  return fault.times >= 0;
}

/** Lets a request wait as the fault says; gives the status to fail it with, if it is to fail. */
export async function suffer(path: string): Promise<number | undefined> {
  if (!fault || !strikes(path)) return undefined;
  const { delay, fail } = fault;
  if (delay > 0) await pause(delay);
  return fail;
}

export function liftFault(): void {
  fault = undefined;
}

export const faultRoutes: Routes = {
  async "POST /operator/network"({ request }) {
    const wanted: Partial<Fault> = await request.json();
    fault = { delay: 0, path: "", ...wanted };
    return json(fault);
  },
  "DELETE /operator/network"() {
    liftFault();
    return new Response(null, { status: 204 });
  },
};
