/** "intent:", the target, "#Intent;", then fields such as "scheme=bankapp", separated by semicolons. */
const INTENT = /^intent:(.*?)#Intent;(.*)$/s;

export function readField(address: string, name: "scheme" | "package"): string | undefined {
  const fields = INTENT.exec(address)?.[2]?.split(";");
  return fields?.find((field) => field.startsWith(`${name}=`))?.slice(name.length + 1);
}

/**
 * The plain address inside an Android intent address:
 * "intent://pay?id=1#Intent;scheme=bankapp;package=com.bank;end" means "bankapp://pay?id=1".
 */
export function toPlainAddress(address: string): string {
  const target = INTENT.exec(address)?.[1];
  if (target === undefined) return address;
  const scheme = readField(address, "scheme");
  return scheme ? `${scheme}:${target}` : target;
}

/** Schemes that read local data or run code instead of opening an app. */
const BLOCKED_SCHEMES = /^(file|content|javascript|data|blob|about|intent|android-app):/i;

/** For addresses from web pages: drops an intent's component, selector and extras, and throws for blocked schemes. */
export function toSafeAddress(address: string): string {
  const plain = toPlainAddress(address);
  if (!/^[a-z][a-z\d+._-]*:/i.test(plain) || BLOCKED_SCHEMES.test(plain))
    throw new Error("A page may not open this address");
  return plain;
}
