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

function isPrivate(name: string, value: unknown, owner: object): boolean {
  if (credentialNames.test(name)) return !cursorNames.has(name);
  // Operations and their inputs end in this word too, and stay.
  if (/address$/i.test(name)) return typeof value === "string";
  // The search for a person's address asks with nothing else.
  if (name === "query") return Object.keys(owner).length === 1;
  if ([accountNames, contactNames, coordinateNames].some((names) => names.test(name))) return true;
  return privateBeside.get(name)?.some((member) => member in owner) ?? false;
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
