import { readFileSync } from "node:fs";
import { join } from "node:path";
import { type GraphQLError, type GraphQLSchema, graphql } from "graphql";
import { json, type RouteHandler } from "../http/router";
import { Refusal } from "../world/refusal";
import { type AllOperations, GraphqlContext, type ServiceName } from "./context";
import { buildWireSchema, resolveField } from "./wire";

interface GraphqlRequest {
  query: string;
  variables?: Record<string, unknown>;
  operationName?: string;
}

/** Refusals with a title travel as a record in place of the text, which is more than the language's own errors hold. */
function reported({ message, path, originalError }: GraphQLError) {
  if (originalError instanceof Refusal) {
    const { title, reason } = originalError.details;
    return { message: title === undefined ? message : { title, alert: message, code: reason }, path };
  }
  if (originalError) console.error(originalError);
  return { message, path };
}

/** Answers the documents of one service. Its schema is read when the first of them arrives. */
export function createService<Name extends ServiceName>(name: Name, operations: AllOperations<Name>): RouteHandler {
  let schema: GraphQLSchema | undefined;

  return async ({ request, world }) => {
    schema ??= buildWireSchema(readFileSync(join(import.meta.dirname, `../../schema/${name}.graphql`), "utf8"));
    const { query, variables, operationName }: GraphqlRequest = await request.json();
    const context = new GraphqlContext(world, request.headers.get("authorization"));

    const { data, errors } = await graphql({
      schema,
      source: query,
      variableValues: variables,
      operationName,
      rootValue: operations,
      contextValue: context,
      fieldResolver: resolveField,
    });

    return json(
      { data, errors: errors?.map(reported) },
      { headers: context.renewedToken ? { authorization: context.renewedToken } : {} },
    );
  };
}
