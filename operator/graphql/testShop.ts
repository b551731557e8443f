import { readFileSync } from "node:fs";
import type { TadaDocumentNode } from "gql.tada";
import { buildSchema, type DocumentNode, getOperationAST, print, validate } from "graphql";
import { makePlain } from "@/api/graphql/plainValues";
import { createRouter } from "../http/router";
import { createWorld } from "../localWorld";
import { BUYER_ID, NEWCOMER_ID, SELLER_ID } from "../world/seed/people";
import { graphqlRoutes } from "./routes";

const route = createRouter(graphqlRoutes);

const schemas = ["pd", "pc", "pb", "pl"].map((service) => {
  const schema = buildSchema(readFileSync(new URL(`../../schema/${service}.graphql`, import.meta.url), "utf8"));
  return { service, schema };
});

/** The service whose schema knows everything that the document asks for. */
function serviceOf(document: DocumentNode): string {
  const found = schemas.find(({ schema }) => validate(schema, document).length === 0);
  if (!found) throw new Error("No service can answer the document");
  return found.service;
}

export const people = { buyer: BUYER_ID, seller: SELLER_ID, newcomer: NEWCOMER_ID };
export type Person = keyof typeof people;

interface Answer<Data> {
  data: Data | null;
  errors?: { message: unknown }[];
}

/** A shop of its own, and a way to send it documents in somebody's name. Answers are completed as the app does it. */
export function openShop() {
  const world = createWorld();

  async function send(document: DocumentNode, variables: unknown, userId?: string) {
    const response = await route(
      new Request(`${world.origin}/${serviceOf(document)}/graphql`, {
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
    const answer = await response?.json();
    if (answer.data) makePlain(answer.data);
    return answer;
  }

  return {
    world,
    send,
    /** Sends it for one of the prepared people. */
    as: (person: Person) =>
      function ask<Data, Variables>(
        document: TadaDocumentNode<Data, Variables>,
        variables: Variables,
      ): Promise<Answer<Data>> {
        return send(document, variables, people[person]);
      },
  };
}
