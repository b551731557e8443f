/**
 * The plain address inside an Android intent address:
 * "intent://pay?id=1#Intent;scheme=bankapp;package=com.bank;end" means "bankapp://pay?id=1".
 */
export function toPlainAddress(address: string): string {
  const [, target, extras] = /^intent:(.*?)#Intent;(.*)$/s.exec(address) ?? [];
  if (target === undefined || extras === undefined) return address;
  const scheme = extras
    .split(";")
    .find((extra) => extra.startsWith("scheme="))
    ?.slice("scheme=".length);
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
