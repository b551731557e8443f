import { readFileSync } from "node:fs";
import { join } from "node:path";
import { type GraphQLError, type GraphQLSchema, graphql } from "graphql";
import { json, type RouteHandler } from "../http/router";
import { Refusal } from "../world/refusal";
import { type AllOperations, GraphqlContext, type ServiceName } from "./context";
import { buildServerSchema, resolveField } from "./serverSchema";

interface GraphqlRequest {
  query: string;
  variables?: Record<string, unknown>;
  operationName?: string;
}

/**
 * A refusal with a title has an object as its `message`. GraphQL errors only allow a text there, so they are converted
 * here.
 */
function formatError({ message, path, originalError }: GraphQLError) {
  if (originalError instanceof Refusal) {
    const { title, reason } = originalError.details;
    return { message: title === undefined ? message : { title, alert: message, code: reason }, path };
  }
  if (originalError) console.error(originalError);
  return { message, path };
}

/** Creates the handler of one service. Reads its schema on the first request. */
export function createService<Name extends ServiceName>(name: Name, operations: AllOperations<Name>): RouteHandler {
  let schema: GraphQLSchema | undefined;

  return async ({ request, world }) => {
    schema ??= buildServerSchema(readFileSync(join(import.meta.dirname, `../../schema/${name}.graphql`), "utf8"));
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
      { data, errors: errors?.map(formatError) },
      { headers: context.renewedToken ? { authorization: context.renewedToken } : {} },
    );
  };
}
