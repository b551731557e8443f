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

/** Makes a list and its entries nullable. */
function withNullableList(type: TypeNode): TypeNode {
  const list = type.kind === Kind.NON_NULL_TYPE ? type.type : type;
  if (list.kind !== Kind.LIST_TYPE) return type;
  return { ...list, type: list.type.kind === Kind.NON_NULL_TYPE ? list.type.type : list.type };
}

/**
 * Builds the schema that the real servers have. It allows null for every list, while the files in `schema` describe the
 * data after the app has replaced null by an empty list.
 */
export function buildServerSchema(text: string) {
  return buildASTSchema(
    visit(parse(text), { FieldDefinition: (field) => ({ ...field, type: withNullableList(field.type) }) }),
  );
}

/**
 * Whether the field is null when `omitsOptionalFields` is on. Root fields and the lists of a page are not, because the
 * answer would be empty without them.
 */
function canBeOmitted(parent: GraphQLObjectType, type: GraphQLOutputType, schema: GraphQLSchema) {
  const isRoot = parent === schema.getQueryType() || parent === schema.getMutationType();
  const isOfRecord = "id" in parent.getFields();
  return !isRoot && !isNonNullType(type) && (isOfRecord || !isListType(type));
}

/** Returns null for empty lists, as some of the real services do. */
export const resolveField: GraphQLFieldResolver<unknown, GraphqlContext> = (source, args, context, info) => {
  const { parentType, returnType, fieldName, schema } = info;
  if (context.world.omitsOptionalFields && canBeOmitted(parentType, returnType, schema)) return null;
  const value = defaultFieldResolver(source, args, context, info);
  return Array.isArray(value) && value.length === 0 && LIST_FIELDS.has(fieldName) ? null : value;
};
