import { readFileSync } from "node:fs";
import type { TadaDocumentNode } from "gql.tada";
import { buildSchema, type DocumentNode, getOperationAST, print, validate } from "graphql";
import { normalizeRecord } from "@/api/graphql/plainValues";
import { createRouter } from "../http/router";
import { createWorld } from "../localWorld";
import { BUYER_ID, NEWCOMER_ID, SELLER_ID } from "../world/seed/people";
import { graphqlRoutes } from "./routes";

const route = createRouter(graphqlRoutes);

const schemas = ["pd", "pc", "pb", "pl"].map((service) => {
  const schema = buildSchema(readFileSync(new URL(`../../schema/${service}.graphql`, import.meta.url), "utf8"));
  return { service, schema };
});

/** Finds the service whose schema matches the document. */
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

/** Creates a separate shop, and functions to send documents to it. Answers are completed as in the app. */
export function openShop() {
  const world = createWorld();

  async function send(document: DocumentNode, variables: unknown, userId?: string) {
    const response = await route(
      new Request(`${world.origin}/${serviceOf(document)}/graphql`, {
        method: "POST",
        headers: userId ? { authorization: world.sessions.createToken(userId) } : {},
        body: JSON.stringify({
          query: print(document),
          variables,
          operationName: getOperationAST(document)?.name?.value,
        }),
      }),
      world,
    );
    const answer = await response?.json();
    if (answer.data) normalizeRecord(answer.data);
    return answer;
  }

  return {
    world,
    send,
    /** Returns a function that sends documents as one of the prepared users. */
    as: (person: Person) =>
      function sendAsPerson<Data, Variables>(
        document: TadaDocumentNode<Data, Variables>,
        variables: Variables,
      ): Promise<Answer<Data>> {
        return send(document, variables, people[person]);
      },
  };
}
