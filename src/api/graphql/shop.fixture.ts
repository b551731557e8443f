import { vi } from "vitest";
import graphqlClient from "@/api/graphql/client";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { graphqlRoutes } from "../../../operator/graphql/routes";
import { createRouter } from "../../../operator/http/router";
import { createWorld } from "../../../operator/localWorld";

/** What happens to a request: it does not arrive, only its answer is lost, or the server answers without deciding. */
export type Fault = "request lost" | "answer lost" | "server fails" | "session over";

const undecided: Partial<Record<Fault, string>> = {
  "server fails": "Internal server error",
  "session over": "jwt expired",
};

/** A fresh shop of the local operator answers the app's GraphQL requests, for a person who is signed in. */
export async function serveShop(userId: string) {
  const world = createWorld();
  const route = createRouter(graphqlRoutes);
  const requests: { query: string; variables: object }[] = [];
  const faults = new Map<string, Fault>();

  /** The fault is over once it has struck. */
  function faultOf(body: string): Fault | undefined {
    const [field, fault] = [...faults].find(([text]) => body.includes(text)) ?? [];
    if (field) faults.delete(field);
    return fault;
  }

  vi.stubGlobal("fetch", async (address: string, init: RequestInit = {}) => {
    const body = String(init.body);
    if (String(address).endsWith("/graphql")) requests.push(JSON.parse(body));
    const fault = faultOf(body);
    const message = fault && undecided[fault];
    if (message) return Response.json({ errors: [{ message }] });
    const answer = fault === "request lost" ? undefined : await route(new Request(address, init), world);
    if (fault) throw new TypeError("Network request failed");
    return answer;
  });
  const signIn = () => VeskStorage.set(VeskStorageIds.AccessToken, world.sessions.open(userId));
  signIn();
  await graphqlClient.clearStore();

  /** The variables of each request so far that names the field. */
  const sent = (field: string) =>
    requests.filter(({ query }) => query.includes(field)).map(({ variables }) => variables);

  return {
    world,
    sent,
    /** Again, after the session has ended. */
    signIn,
    /** Strikes the next request that names the field. */
    disturb: (field: string, fault: Fault) => void faults.set(field, fault),
  };
}
