import { once } from "node:events";
import { createServer } from "node:http";
import type { AddressInfo } from "node:net";
import { require as load } from "tsx/cjs/api";
import type { LocalWorld } from "../../operator/localWorld";
import type { PreparedPerson } from "../../operator/world/users";
import { type Launch, OPERATOR_ORIGIN } from "./native/device";
import type { Phone } from "./Phone";

export type Person = PreparedPerson["role"] | "visitor";

// Through the loader that the operator always runs with.
const { createWorld }: typeof import("../../operator/localWorld") = load("../../operator/localWorld", import.meta.url);
const { createOperator }: typeof import("../../operator/operator") = load("../../operator/operator", import.meta.url);

/** An operator within the test's own process, so that a test can look into its shop. */
export async function startOperator() {
  const shop = createWorld(OPERATOR_ORIGIN);
  // It never hangs up by itself: a request might be on its way just then.
  const server = createServer({ keepAliveTimeout: 0 }, createOperator(shop)).listen(0, "127.0.0.1");
  await once(server, "listening");
  const { port } = server.address() as AddressInfo;
  return { shop, address: `http://127.0.0.1:${port}`, stop: () => server.close().closeAllConnections() };
}

/** The shop as at its start, without the offer of the day that would lie over the first screen. */
export function resetShop(shop: LocalWorld) {
  shop.reset();
  shop.outside.documents.write("remote_config/dev/homeBottomSheetPopupData/data", { banners: [] });
}

/** Empty for a visitor. */
export function idOf(shop: LocalWorld, person: Person): string {
  return shop.preparedPeople.find(({ role }) => role === person)?.userId ?? "";
}

/** What the phone still holds under this key after the app has ended, beside a buyer's session. */
export function storedBy(phone: Phone, shop: LocalWorld, key: string): Launch["stored"] {
  const { VeskStorage } = phone.module<typeof import("@/session/storage")>("@/session/storage");
  const text = JSON.stringify(VeskStorage.getString(key) ?? "{}");
  return { VeskStorage: { ...storedSession(shop, "buyer")?.VeskStorage, [key]: text } };
}

/** What a phone keeps after this person has signed in on it. */
export function storedSession(shop: LocalWorld, person: Person): Launch["stored"] {
  const id = idOf(shop, person);
  if (!id) return undefined;
  const texts = { "@veskAccessToken": shop.sessions.open(id), "@veskUserInfo": JSON.stringify({ id }) };
  return { VeskStorage: Object.fromEntries(Object.entries(texts).map(([key, text]) => [key, JSON.stringify(text)])) };
}
