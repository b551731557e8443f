import { cache } from "@/api/graphql/client";
import { handleUserVarSignOut } from "@/session/signOut";
import { clearFilter } from "@/state/slices/filter";
import { clearAllSearchItemListRequest, clearSearchItemList } from "@/state/slices/searchItemList";
import { store } from "@/state/store";

/** Ends the session on the phone and removes the user's data, including the search. */
async function signOut() {
  handleUserVarSignOut();
  store.dispatch(clearSearchItemList());
  store.dispatch(clearFilter({ filterType: "search" }));
  store.dispatch(clearAllSearchItemListRequest());
  await cache.reset();
}

export const useSignOut = () => signOut;
