/*
 * Connects the stored addresses with a fetch on each focus and tracks its status. The list comes
 * from the shared variable, so changes made elsewhere appear without a reload.
 */
import { useReactiveVar } from "@apollo/client/react";
import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useState } from "react";
import { fetchAddresses } from "@/features/addresses/addressBook";
import { doNothing } from "@/state/doNothing";
import { handleUserVarShippingAddresses, userShippingAddressVar } from "@/state/user/session";

/** Loads the saved addresses each time the screen gets the focus. `onEmpty` runs if the server has none. */
export function useAddressBook(onEmpty: () => void = doNothing) {
  const addresses = useReactiveVar(userShippingAddressVar);
  const [status, setStatus] = useState<"loading" | "failed" | "loaded">("loading");
  const [attempt, setAttempt] = useState(0);

  // Pass a stable `onEmpty`: a new function on each render would start a new fetch each time.
  useFocusEffect(
    // biome-ignore lint/correctness/useExhaustiveDependencies: a new attempt must reload
    useCallback(() => {
      let isShown = true;
      // Only a failure returns to "loading"; after a successful load, later fetches run unnoticed.
      setStatus((previous) => (previous === "failed" ? "loading" : previous));
      fetchAddresses().then(
        (fetched) => {
          if (!isShown) return;
          setStatus("loaded");
          if (fetched.length > 0) handleUserVarShippingAddresses(fetched);
          else onEmpty();
        },
        () => isShown && setStatus((previous) => (previous === "loading" ? "failed" : previous)),
      );
      // After the focus is lost, a late response must neither change the status nor run `onEmpty`.
      return () => {
        isShown = false;
      };
    }, [onEmpty, attempt]),
  );

  return { addresses, status, reload: () => setAttempt(attempt + 1) };
}
