import { makeVar } from "@apollo/client/cache";
import { hasSessionEndedVar, makePersonalVar } from "@/session/signOut";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { readStoredRecord } from "@/session/storedRecord";
import { doNothing } from "@/state/doNothing";
import { watchVar } from "@/state/watchVar";
import type { SettlementMethod, ShippingAddress, UserRecord } from "./userRecord";

/** The signed-in person; nobody while null. Mirrored on the phone under `UserInfo`. */
export const userVar = makePersonalVar<UserRecord | null>(null);

/** False also for a known user whose session has ended. */
export const isSignedIn = () => Boolean(userVar()?.id) && !hasSessionEndedVar();

export const userShippingAddressVar = makePersonalVar<ShippingAddress[]>([]);

export async function handleUserVarSignIn(fields: UserRecord | null | undefined) {
  if (!fields) return;
  const user = { ...userVar(), ...fields };
  const stored = readStoredRecord<UserRecord>(VeskStorageIds.UserInfo);
  VeskStorage.set(VeskStorageIds.UserInfo, JSON.stringify({ ...stored, ...user }));
  userVar(user);
  handleUserVarShippingAddresses(user.shippingAddresses);
}

/** Gives the question to ask after a slow answer: is whoever asked for it still the one who is signed in? */
export function watchPerson() {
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

/** What a visitor wanted to do when asked to sign in; done once they have. */
export const loginPathVar = makeVar<LoginContinuation>({ needPath: false, path: doNothing });

export function handleloginPathSet(path: LoginContinuation["path"]) {
  loginPathVar({ needPath: true, path });
}

export function handleloginPathReset() {
  loginPathVar({ needPath: false, path: doNothing });
}

watchVar(hasSessionEndedVar, () => {
  if (!hasSessionEndedVar()) return;
  // The next sign-in continues what is open, and leads nowhere else.
  handleloginPathReset();
  // Web pages are handed the token.
  const user = userVar();
  if (user) userVar({ ...user, accessToken: undefined });
});

/** Whether the indicator over the whole app is shown. */
export const loadingVar = makeVar(false);

export function loadingOn() {
  loadingVar(true);
}

export function loadingOff() {
  loadingVar(false);
}

/** "active", "background" and the like, as the system last reported. */
export const appStateVar = makeVar("active");
