import { useCallback, useState } from "react";
import { onSetDiscoveryGetDeck } from "@/state/slices/homeDecks";
import { useAppDispatch } from "@/state/store";

type Progress = "idle" | "loading" | "loaded" | "failed";

/** Loads or reloads a deck of Home. The old content stays until the new one has loaded, and after a failure. */
export function useDeckLoad(deckId: string) {
  const dispatch = useAppDispatch();
  const [progress, setProgress] = useState<Progress>("idle");

  const load = useCallback(async () => {
    setProgress("loading");
    const answer = await dispatch(onSetDiscoveryGetDeck({ deckId }));
    setProgress(onSetDiscoveryGetDeck.fulfilled.match(answer) ? "loaded" : "failed");
  }, [dispatch, deckId]);

  return { progress, load };
}
