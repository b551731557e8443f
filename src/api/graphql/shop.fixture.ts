import { vi } from "vitest";
import graphqlClient from "@/api/graphql/client";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { graphqlRoutes } from "../../../operator/graphql/routes";
import { createRouter } from "../../../operator/http/router";
import { createWorld } from "../../../operator/localWorld";

/** A fresh shop of the local operator answers the app's GraphQL requests, for a person who is signed in. */
export async function serveShop(userId: string) {
  const world = createWorld();
  const route = createRouter(graphqlRoutes);
  const requests: { query: string; variables: object }[] = [];
  vi.stubGlobal("fetch", (address: string, init: RequestInit = {}) => {
    if (String(address).endsWith("/graphql")) requests.push(JSON.parse(String(init.body)));
    return route(new Request(address, init), world);
  });
  VeskStorage.set(VeskStorageIds.AccessToken, world.sessions.open(userId));
  await graphqlClient.clearStore();

  /** The variables of each request so far that names the field. */
  const sent = (field: string) =>
    requests.filter(({ query }) => query.includes(field)).map(({ variables }) => variables);
  return { world, sent };
}
