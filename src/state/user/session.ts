import { makeVar } from "@apollo/client/cache";
import { hasSessionEndedVar, makeUserScopedVar } from "@/session/signOut";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { readStoredRecord } from "@/session/storedRecord";
import { doNothing } from "@/state/doNothing";
import { watchVar } from "@/state/watchVar";
import type { SettlementMethod, ShippingAddress, UserRecord } from "./userRecord";

/** The signed-in user, or null. Also stored on the phone under `UserInfo`. */
export const userVar = makeUserScopedVar<UserRecord | null>(null);

/** Also false when the user is known but the session has ended. */
export const isSignedIn = () => Boolean(userVar()?.id) && !hasSessionEndedVar();

export const userShippingAddressVar = makeUserScopedVar<ShippingAddress[]>([]);

export async function handleUserVarSignIn(fields: UserRecord | null | undefined) {
  if (!fields) return;
  const user = { ...userVar(), ...fields };
  const stored = readStoredRecord<UserRecord>(VeskStorageIds.UserInfo);
  VeskStorage.set(VeskStorageIds.UserInfo, JSON.stringify({ ...stored, ...user }));
  userVar(user);
  handleUserVarShippingAddresses(user.shippingAddresses);
}

/** Changes the signed-in user in memory and on the phone. Does nothing if nobody is signed in. */
export function updateUser(fields: UserRecord) {
  const user = userVar();
  if (!user) return;
  userVar({ ...user, ...fields });
  const stored = readStoredRecord<UserRecord>(VeskStorageIds.UserInfo);
  // The phone keeps no user after the session has ended.
  if (stored) VeskStorage.set(VeskStorageIds.UserInfo, JSON.stringify({ ...stored, ...fields }));
}

/** Returns a function that checks whether the same user is still signed in. Call it before you apply a response. */
export function rememberUser() {
  const id = userVar()?.id;
  return () => userVar()?.id === id;
}

export function handleUserVarSettlementMethods(settlementMethods: SettlementMethod[]) {
  userVar({ ...userVar(), settlementMethods });
}

export function handleUserVarShippingAddresses(addresses: ShippingAddress[] | null | undefined) {
  userShippingAddressVar(addresses ?? []);
}

type LoginContinuation = { needPath: boolean; path: () => void | Promise<void> };

/** The action that needed a sign-in. It runs after the sign-in. */
export const loginPathVar = makeVar<LoginContinuation>({ needPath: false, path: doNothing });

export function handleloginPathSet(path: LoginContinuation["path"]) {
  loginPathVar({ needPath: true, path });
}

export function handleloginPathReset() {
  loginPathVar({ needPath: false, path: doNothing });
}

watchVar(hasSessionEndedVar, () => {
  if (!hasSessionEndedVar()) return;
  // After the next sign-in, the user stays on the current screen.
  handleloginPathReset();
  // Removes the token, because it is passed to web pages.
  const user = userVar();
  if (user) userVar({ ...user, accessToken: undefined });
});

/** True while the full-screen loading indicator is visible. */
export const loadingVar = makeVar(false);

export function loadingOn() {
  loadingVar(true);
}

export function loadingOff() {
  loadingVar(false);
}

/** The last state from React Native's `AppState`, such as "active" or "background". */
export const appStateVar = makeVar("active");
