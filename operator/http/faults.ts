import { setTimeout as pause } from "node:timers/promises";
import { json, type Routes } from "./router";

/** A network fault that tests and developers can switch on. */
interface Fault {
  /** Delay of each answer, in milliseconds. */
  delay: number;
  /** HTTP status to answer with. 0 closes the connection without an answer. */
  fail?: number;
  /** How many more requests fail. Absent: all, until the fault is cleared. */
  times?: number;
  /** Only requests whose path contains this text are affected. */
  path: string;
}

let fault: Fault | undefined;

/** Counts the request. Requests of the operator's own pages never fail. */
function isNextToFail(path: string): boolean {
  if (!fault || path.startsWith("/operator/") || !path.includes(fault.path)) return false;
  if (fault.times === undefined) return true;
  fault.times -= 1;
  return fault.times >= 0;
}

/** Applies the fault's delay, and returns the status to fail the request with. Undefined: the request succeeds. */
export async function applyFault(path: string): Promise<number | undefined> {
  if (!fault || !isNextToFail(path)) return undefined;
  const { delay, fail } = fault;
  if (delay > 0) await pause(delay);
  return fail;
}

export function clearFault(): void {
  fault = undefined;
}

export const faultRoutes: Routes = {
  async "POST /operator/network"({ request }) {
    const wanted: Partial<Fault> = await request.json();
    fault = { delay: 0, path: "", ...wanted };
    return json(fault);
  },
  "DELETE /operator/network"() {
    clearFault();
    return new Response(null, { status: 204 });
  },
};
