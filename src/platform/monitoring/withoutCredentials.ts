const credentialNames =
  /(token|nonce|secret|password|authorization|signature|credential|customerKey)$|^(imp_?uid|pre_?signed_?url)$/i;
/** Places in a list, no secrets. */
const cursorNames = new Set(["nextToken", "prevToken"]);

const accountNames = /(accountNumber|accountHolder(Name)?|cardNumber|customsCode)$/i;
const contactNames = /(phoneNumber|postalCode|address(Detail|Name)|receiverName|deliveryName)$|^email$/i;
const coordinateNames = /^(addressCoordinates)?(lat|lng)$/i;

/** Everyday names, which are private only beside one of these members. */
const privateBeside = new Map(
  Object.entries({
    // A picture's message is the address that it was uploaded to, and whoever knows it can upload there too.
    content: ["chatType"],
    code: ["idToken"],
    name: ["address", "roadAddress", "bankAccountNumber"],
    detail: ["roadAddress"],
    number: ["type", "bankType", "cardType"],
  }),
);

type Rule = (value: unknown, owner: object) => boolean;
const always: Rule = () => true;
const never: Rule = () => false;

/** Whether a member of this name is private. */
function ruleFor(name: string): Rule {
  if (credentialNames.test(name)) return cursorNames.has(name) ? never : always;
  // Operations and their inputs end in this word too, and stay.
  if (/address$/i.test(name)) return (value) => typeof value === "string";
  // The search for a person's address asks with nothing else.
  if (name === "query") return (_, owner) => Object.keys(owner).length === 1;
  if ([accountNames, contactNames, coordinateNames].some((names) => names.test(name))) return always;
  const members = privateBeside.get(name);
  return members ? (_, owner) => members.some((member) => member in owner) : never;
}

/** A reply repeats a few hundred names thousands of times. */
const rules = new Map<string, Rule>();

function isPrivate(name: string, value: unknown, owner: object): boolean {
  const rule = rules.get(name) ?? ruleFor(name);
  rules.set(name, rule);
  return rule(value, owner);
}

/** A failed request's error holds the bodies as text. */
function withinText(text: string): string {
  if (!text.startsWith('{"')) return text;
  try {
    return JSON.stringify(withoutCredentials(JSON.parse(text)));
  } catch {
    return text;
  }
}

/**
 * The same JSON without the members that let their reader act in a person's name, or tell the person's accounts,
 * address or phone number.
 */
export function withoutCredentials(json: unknown): unknown {
  if (typeof json === "string") return withinText(json);
  if (Array.isArray(json)) return json.map(withoutCredentials);
  if (typeof json !== "object" || json === null) return json;
  const kept = Object.entries(json).filter(([name, value]) => !isPrivate(name, value, json));
  return Object.fromEntries(kept.map(([name, value]) => [name, withoutCredentials(value)]));
}
