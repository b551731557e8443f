import { useReactiveVar } from "@apollo/client/react";
import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useState } from "react";
import { fetchAddresses } from "@/features/addresses/addressBook";
import { doNothing } from "@/state/doNothing";
import { handleUserVarShippingAddresses, userShippingAddressVar } from "@/state/person/session";

/** The saved addresses, fetched whenever the screen comes to the front. `onNone` runs when the shop has none. */
export function useAddressBook(onNone: () => void = doNothing) {
  const addresses = useReactiveVar(userShippingAddressVar);
  const [answer, setAnswer] = useState<"awaited" | "failed" | "known">("awaited");
  const [attempt, setAttempt] = useState(0);

  useFocusEffect(
    // biome-ignore lint/correctness/useExhaustiveDependencies: another attempt asks again
    useCallback(() => {
      let isShown = true;
      setAnswer((last) => (last === "failed" ? "awaited" : last));
      fetchAddresses().then(
        (fetched) => {
          if (!isShown) return;
          setAnswer("known");
          if (fetched.length > 0) handleUserVarShippingAddresses(fetched);
          else onNone();
        },
        () => isShown && setAnswer((last) => (last === "awaited" ? "failed" : last)),
      );
      return () => {
        isShown = false;
      };
    }, [onNone, attempt]),
  );

  return { addresses, answer, reload: () => setAttempt(attempt + 1) };
}
