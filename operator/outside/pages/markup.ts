/** HTML text. `markup` escapes the values inserted into it. */
export class Markup {
  constructor(readonly text: string) {}
}

type Insert = Markup | string | number | undefined | false | Insert[];

export function markup(parts: TemplateStringsArray, ...inserts: Insert[]): Markup {
  return new Markup(parts.reduce((text, part, index) => text + insertText(inserts[index - 1]) + part));
}

function insertText(insert: Insert): string {
  if (insert instanceof Markup) return insert.text;
  if (Array.isArray(insert)) return insert.map(insertText).join("");
  if (insert === undefined || insert === false) return "";
  return String(insert).replace(/[&<>"']/g, (letter) => `&#${letter.charCodeAt(0)};`);
}

/** Inserts a value into a script inside a page. */
export function scriptValue(value: unknown): Markup {
  return new Markup(JSON.stringify(value ?? null).replaceAll("<", "\\u003c"));
}
