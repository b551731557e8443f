/**
 * Generates code from the GraphQL schemas:
 * - the argument types of each root field, so that a field that the local operator does not implement is a type error.
 * - the names of the fields that are always lists, so that the client can replace null with an empty list.
 */
import { readdirSync, readFileSync, writeFileSync } from "node:fs";
import { buildSchema, isListType, isNonNullType, isObjectType } from "graphql";

const SCALARS = { Boolean: "boolean", Float: "number", ID: "string", Int: "number", String: "string" };

function typeText(type) {
  if (!isNonNullType(type)) return `${valueText(type)} | null | undefined`;
  return valueText(type.ofType);
}

function valueText(type) {
  if (isListType(type)) return `(${typeText(type.ofType)})[]`;
  return SCALARS[type.name] ?? `Input<"${type.name}">`;
}

function fieldText({ name, args }) {
  const members = args.map((arg) => `${arg.name}${isNonNullType(arg.type) ? "" : "?"}: ${typeText(arg.type)}`);
  return `  ${name}: { ${members.join("; ")} };`;
}

const outputFields = [];

for (const file of readdirSync("schema").filter((name) => name.endsWith(".graphql"))) {
  const service = file.replace(".graphql", "");
  const schema = buildSchema(readFileSync(`schema/${file}`, "utf8"));
  const types = Object.values(schema.getTypeMap()).filter(isObjectType);
  outputFields.push(
    ...types.filter(({ name }) => !name.startsWith("__")).flatMap((type) => Object.values(type.getFields())),
  );
  const fields = [schema.getQueryType(), schema.getMutationType()].flatMap((type) =>
    Object.values(type?.getFields() ?? {}),
  );
  const members = fields.map(fieldText);
  const lines = ["export interface Fields {", ...members, "}", ""];
  if (members.some((text) => text.includes("Input<"))) {
    lines.unshift(
      `import type { graphql } from "../${service}";`,
      "type Input<Name extends string> = ReturnType<typeof graphql.scalar<Name>>;",
    );
  }
  writeFileSync(`src/api/graphql/schema/${service}.fields.generated.d.ts`, lines.join("\n"));
}

const isRequiredList = ({ type }) => isNonNullType(type) && isListType(type.ofType);
const lists = new Set(outputFields.filter(isRequiredList).map(({ name }) => name));
// The client identifies a field only by its name.
const ambiguous = outputFields.filter((field) => lists.has(field.name) && !isRequiredList(field));
if (ambiguous.length > 0) throw new Error(`Not a list everywhere: ${ambiguous.map(({ name }) => name)}`);
const names = [...lists].sort().map((name) => `  "${name}",`);
writeFileSync(
  "src/api/graphql/schema/lists.generated.ts",
  ["export const LIST_FIELDS: ReadonlySet<string> = new Set([", ...names, "]);", ""].join("\n"),
);
