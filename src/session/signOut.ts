import { makeVar } from "@apollo/client/cache";
import { VeskStorage, VeskStorageIds } from "./storage";

const { AccessToken, UserInfo, SellerCertifiedDone } = VeskStorageIds;

const personalResets: (() => void)[] = [];

/** Gives the function with which to listen, and the one that tells the listeners. */
function createSignal() {
  const listeners = new Set<() => void>();
  function listen(listener: () => void) {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  }
  function tell() {
    for (const listener of listeners) listener();
  }
  return [listen, tell] as const;
}

const [listenToSignOut, tellSignOut] = createSignal();
const [listenToReturn, tellReturn] = createSignal();

/** A reactive variable whose value belongs to the signed-in person: it starts anew when that person leaves. */
export function makePersonalVar<T>(initial: T) {
  const holder = makeVar(initial);
  personalResets.push(() => holder(initial));
  return holder;
}

/**
 * Runs after a signed-in person has left, so that whatever was fetched for them can be dropped.
 * The server also refuses visitors who never signed in; their lists stay, and no listener runs.
 */
export const onSignOut = listenToSignOut;

/** Each provider's own library keeps a token too. */
const providers = [
  { key: VeskStorageIds.NaverUser, signOut: async () => (await import("@/platform/naver")).signOutOfNaver() },
  { key: VeskStorageIds.KakaoUser, signOut: async () => (await import("@/platform/kakao")).signOutOfKakao() },
];

function leaveProviders() {
  for (const { key, signOut } of providers) {
    if (!VeskStorage.getString(key)) continue;
    VeskStorage.delete(key);
    signOut().catch(() => undefined);
  }
}

/**
 * True after the server has ended the user's session, until somebody signs in. The user is still known, and what they
 * have open stays: it continues when they sign in again.
 */
export const hasSessionEndedVar = makePersonalVar(false);

/** The server no longer accepts the stored token. */
export function handleSessionEnd() {
  for (const key of [AccessToken, UserInfo, SellerCertifiedDone]) VeskStorage.delete(key);
  leaveProviders();
  hasSessionEndedVar(true);
}

/** Runs after the same user has signed in again. What has failed without a session works now. */
export const onSessionContinued = listenToReturn;

export function handleSessionContinued() {
  hasSessionEndedVar(false);
  tellReturn();
}

/** Removes everything that belongs to the signed-in user. */
export function handleUserVarSignOut() {
  const wasSignedIn = hasSessionEndedVar() || [AccessToken, UserInfo].some((key) => VeskStorage.getString(key));
  VeskStorage.delete(AccessToken);
  VeskStorage.delete(UserInfo);
  // A visitor may be halfway through signing up with a provider.
  if (wasSignedIn) leaveProviders();
  for (const reset of personalResets) reset();
  if (wasSignedIn) tellSignOut();
}
