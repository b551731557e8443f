/**
 * Writes down which arguments each root field of the services takes. The local operator's answers are typed by it,
 * and a field that it does not answer is a type error.
 */
import { readdirSync, readFileSync, writeFileSync } from "node:fs";
import { buildSchema, isListType, isNonNullType } from "graphql";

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

for (const file of readdirSync("schema").filter((name) => name.endsWith(".graphql"))) {
  const service = file.replace(".graphql", "");
  const schema = buildSchema(readFileSync(`schema/${file}`, "utf8"));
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
