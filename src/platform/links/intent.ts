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
