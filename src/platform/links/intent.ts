/**
 * The plain address inside an Android intent address:
 * "intent://pay?id=1#Intent;scheme=bankapp;package=com.bank;end" means "bankapp://pay?id=1".
 */
export function plainAddress(address: string): string {
  const [, target, extras] = /^intent:(.*?)#Intent;(.*)$/s.exec(address) ?? [];
  if (target === undefined || extras === undefined) return address;
  const scheme = extras
    .split(";")
    .find((extra) => extra.startsWith("scheme="))
    ?.slice("scheme=".length);
  return scheme ? `${scheme}:${target}` : target;
}

/** Schemes that reach into the phone or run code, instead of naming an app. */
const INWARD = /^(file|content|javascript|data|blob|about|intent|android-app):/i;

/** Where a page's address leads. Whatever else an intent names (a component, a selector, extras) is dropped. */
export function appAddress(address: string): string {
  const plain = plainAddress(address);
  if (!/^[a-z][a-z\d+._-]*:/i.test(plain) || INWARD.test(plain)) throw new Error("A page may not open this address");
  return plain;
}
