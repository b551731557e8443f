import { vi } from "vitest";
import graphqlClient from "@/api/graphql/client";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { graphqlRoutes } from "../../../operator/graphql/routes";
import { createRouter } from "../../../operator/http/router";
import { createWorld } from "../../../operator/localWorld";

/** A simulated fault: the request is lost, only its response is lost, or the server responds with an error. */
export type Fault = "request lost" | "answer lost" | "server fails" | "session over";

const serverErrors: Partial<Record<Fault, string>> = {
  "server fails": "Internal server error",
  "session over": "jwt expired",
};

/** Starts a new local operator that answers the app's GraphQL requests, and signs the user in. */
export async function startShop(userId: string) {
  const world = createWorld();
  const route = createRouter(graphqlRoutes);
  const requests: { query: string; variables: object }[] = [];
  const faults = new Map<string, Fault>();

  /** Returns the fault for a request, and removes it so that it occurs only once. */
  function takeFault(body: string): Fault | undefined {
    const [field, fault] = [...faults].find(([text]) => body.includes(text)) ?? [];
    if (field) faults.delete(field);
    return fault;
  }

  vi.stubGlobal("fetch", async (address: string, init: RequestInit = {}) => {
    const body = String(init.body);
    if (String(address).endsWith("/graphql")) requests.push(JSON.parse(body));
    const fault = takeFault(body);
    const message = fault && serverErrors[fault];
    if (message) return Response.json({ errors: [{ message }] });
    const answer = fault === "request lost" ? undefined : await route(new Request(address, init), world);
    if (fault) throw new TypeError("Network request failed");
    return answer;
  });
  const signIn = () => VeskStorage.set(VeskStorageIds.AccessToken, world.sessions.createToken(userId));
  signIn();
  await graphqlClient.clearStore();

  /** Returns the variables of all requests that contain the field. */
  const sent = (field: string) =>
    requests.filter(({ query }) => query.includes(field)).map(({ variables }) => variables);

  return {
    world,
    sent,
    /** Signs the user in again, after the session has ended. */
    signIn,
    /** Causes a fault in the next request that contains the field. */
    injectFault: (field: string, fault: Fault) => void faults.set(field, fault),
  };
}
