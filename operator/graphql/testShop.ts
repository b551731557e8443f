import type { TadaDocumentNode } from "gql.tada";
import { type DocumentNode, getOperationAST, print } from "graphql";
import { createRouter } from "../http/router";
import { BUYER_ID, NEWCOMER_ID, SELLER_ID } from "../world/seed/people";
import { createWorld } from "../world/world";
import { graphqlRoutes } from "./routes";

const route = createRouter(graphqlRoutes);

export const people = { buyer: BUYER_ID, seller: SELLER_ID, newcomer: NEWCOMER_ID };
export type Person = keyof typeof people;

interface Answer<Data> {
  data: Data | null;
  errors?: { message: unknown }[];
}

/** A shop of its own, and a way to send it documents in somebody's name. */
export function openShop() {
  const world = createWorld();

  async function send(document: DocumentNode, variables: unknown, userId?: string, service = "pd") {
    const response = await route(
      new Request(`${world.origin}/${service}/graphql`, {
        method: "POST",
        headers: userId ? { authorization: world.sessions.open(userId) } : {},
        body: JSON.stringify({
          query: print(document),
          variables,
          operationName: getOperationAST(document)?.name?.value,
        }),
      }),
      world,
    );
    if (!response) throw new Error(`Nothing answers ${service}`);
    return response.json();
  }

  return {
    world,
    send,
    /** Sends it for one of the prepared people. */
    as: (person: Person) =>
      function ask<Data, Variables>(
        document: TadaDocumentNode<Data, Variables>,
        variables: Variables,
        service?: string,
      ): Promise<Answer<Data>> {
        return send(document, variables, people[person], service);
      },
  };
}
