import { makeVar } from "@apollo/client/cache";
import { VeskStorage, VeskStorageIds } from "./storage";

const personalResets: (() => void)[] = [];
const listeners = new Set<() => void>();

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
export function onSignOut(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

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

export function handleUserVarSignOut() {
  const someoneLeaves = [VeskStorageIds.AccessToken, VeskStorageIds.UserInfo].some((key) => VeskStorage.getString(key));
  VeskStorage.delete(VeskStorageIds.AccessToken);
  VeskStorage.delete(VeskStorageIds.UserInfo);
  // A visitor may be halfway through signing up with a provider.
  if (someoneLeaves) leaveProviders();
  for (const reset of personalResets) reset();
  if (someoneLeaves) for (const listener of listeners) listener();
}
