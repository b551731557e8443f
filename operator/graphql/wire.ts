import {
  buildASTSchema,
  defaultFieldResolver,
  type GraphQLFieldResolver,
  type GraphQLObjectType,
  type GraphQLOutputType,
  type GraphQLSchema,
  isListType,
  isNonNullType,
  Kind,
  parse,
  type TypeNode,
  visit,
} from "graphql";
import { LIST_FIELDS } from "@/api/graphql/schema/lists.generated";
import type { GraphqlContext } from "./context";

/** Lists and their entries may always be null. */
function asSent(type: TypeNode): TypeNode {
  const list = type.kind === Kind.NON_NULL_TYPE ? type.type : type;
  if (list.kind !== Kind.LIST_TYPE) return type;
  return { ...list, type: list.type.kind === Kind.NON_NULL_TYPE ? list.type.type : list.type };
}

/** The files in `schema` say what the app can rely on. The services promise less. */
export function buildWireSchema(text: string) {
  return buildASTSchema(visit(parse(text), { FieldDefinition: (field) => ({ ...field, type: asSent(field.type) }) }));
}

/** Roots answer, and so do the lists of a page: without them, nothing would be left to leave out. */
function mayBeMissing(parent: GraphQLObjectType, type: GraphQLOutputType, schema: GraphQLSchema) {
  const isRoot = parent === schema.getQueryType() || parent === schema.getMutationType();
  const isOfRecord = "id" in parent.getFields();
  return !isRoot && !isNonNullType(type) && (isOfRecord || !isListType(type));
}

/** Sends null for an empty list, as some of the services do, and for all that may be null when the shop is told to. */
export const resolveField: GraphQLFieldResolver<unknown, GraphqlContext> = (source, args, context, info) => {
  const { parentType, returnType, fieldName, schema } = info;
  if (context.world.isSparse && mayBeMissing(parentType, returnType, schema)) return null;
  const value = defaultFieldResolver(source, args, context, info);
  return Array.isArray(value) && value.length === 0 && LIST_FIELDS.has(fieldName) ? null : value;
};
