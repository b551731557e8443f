import { cache } from "@/api/graphql/client";
import { handleUserVarSignOut } from "@/session/signOut";
import { clearFilter } from "@/state/slices/filter";
import { clearAllSearchItemListRequest, clearSearchItemList } from "@/state/slices/searchItemList";
import { store } from "@/state/store";

/** Ends the session on the phone. Everything that belonged to the person goes with it, also what they searched for. */
async function signOut() {
  handleUserVarSignOut();
  store.dispatch(clearSearchItemList());
  store.dispatch(clearFilter({ filterType: "search" }));
  store.dispatch(clearAllSearchItemListRequest());
  await cache.reset();
}

export const useSignOut = () => signOut;
