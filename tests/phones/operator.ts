import { once } from "node:events";
import { createServer } from "node:http";
import type { AddressInfo } from "node:net";
import { require as load } from "tsx/cjs/api";
import type { LocalWorld } from "../../operator/localWorld";
import type { PreparedPerson } from "../../operator/world/users";
import { type Launch, OPERATOR_ORIGIN } from "./native/device";
import type { Phone } from "./Phone";

export type Person = PreparedPerson["role"] | "visitor";

// Loaded with tsx, as when the operator runs on its own.
const { createWorld }: typeof import("../../operator/localWorld") = load("../../operator/localWorld", import.meta.url);
const { createOperator }: typeof import("../../operator/operator") = load("../../operator/operator", import.meta.url);

/** Starts an operator in the test's own process, so that tests can read and change its data. */
export async function startOperator() {
  const shop = createWorld(OPERATOR_ORIGIN);
  // The server does not close idle connections, because a new request could arrive at that moment and fail.
  const server = createServer({ keepAliveTimeout: 0 }, createOperator(shop)).listen(0, "127.0.0.1");
  await once(server, "listening");
  const { port } = server.address() as AddressInfo;
  return { shop, address: `http://127.0.0.1:${port}`, stop: () => server.close().closeAllConnections() };
}

/** Restores the initial data, without the promotion sheet that would cover the first screen. */
export function resetShop(shop: LocalWorld) {
  shop.reset();
  shop.outside.documents.write("remote_config/dev/homeBottomSheetPopupData/data", { banners: [] });
}

/** Returns an empty string for a visitor. */
export function getUserId(shop: LocalWorld, person: Person): string {
  return shop.preparedPeople.find(({ role }) => role === person)?.userId ?? "";
}

/** Returns the text that the phone has stored under this key, together with a new session of the buyer. */
export function readStored(phone: Phone, shop: LocalWorld, key: string): Launch["stored"] {
  const { VeskStorage } = phone.module<typeof import("@/session/storage")>("@/session/storage");
  const text = JSON.stringify(VeskStorage.getString(key) ?? "{}");
  return { VeskStorage: { ...createStoredSession(shop, "buyer")?.VeskStorage, [key]: text } };
}

/** Returns what a phone stores when this user signs in. */
export function createStoredSession(shop: LocalWorld, person: Person): Launch["stored"] {
  const id = getUserId(shop, person);
  if (!id) return undefined;
  const texts = { "@veskAccessToken": shop.sessions.createToken(id), "@veskUserInfo": JSON.stringify({ id }) };
  return { VeskStorage: Object.fromEntries(Object.entries(texts).map(([key, text]) => [key, JSON.stringify(text)])) };
}
