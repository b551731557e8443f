import type { LocalWorld } from "../../operator/localWorld";
import type { Device } from "./native/device";

/** The native modules of monitoring, analytics, marketing and attribution. */
const REPORTERS = /^(Dd|Analytics|Perf|Braze|RNAppsFlyer|RNChannelIO|FBAppEvents)/;

function accountNumbersOf({ accounts, purchases }: LocalWorld): string[] {
  const opened = purchases.all.flatMap(({ payments }) =>
    payments.flatMap(({ virtualAccount }) => virtualAccount ?? []),
  );
  const payouts = accounts.all.flatMap(({ payouts }) => payouts);
  return [...payouts, ...opened, ...opened.map(({ refundTo }) => refundTo)].map(({ number }) => number);
}

function chatTextsOf({ chatRooms }: LocalWorld): string[] {
  return chatRooms.all.flatMap(({ chats }) =>
    chats.flatMap(({ contents }) => (contents.type === "text" ? contents.text : [])),
  );
}

/** Returns the reports that contain a session token, a certification id, a bank account number or a text of a chat. */
export function leaksOf({ calls, tokens, operator: { shop } }: Device): string[] {
  const secrets = [
    ...tokens,
    ...shop.outside.certifications.keys(),
    ...accountNumbersOf(shop),
    ...chatTextsOf(shop),
  ].filter(Boolean);
  return calls
    .filter(({ module }) => REPORTERS.test(module))
    .flatMap(({ module, method, args }) => {
      const report = JSON.stringify(args);
      const leaked = secrets.find((secret) => report.includes(secret));
      if (!leaked) return [];
      const end = report.indexOf(leaked) + leaked.length;
      return `Reported a secret to ${module}.${method}: ${report.slice(Math.max(end - 300, 0), end)}`;
    });
}
