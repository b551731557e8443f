import { useCallback, useState } from "react";
import { onSetDiscoveryGetDeck } from "@/state/slices/homeDecks";
import { useAppDispatch } from "@/state/store";

type Progress = "unasked" | "loading" | "loaded" | "failed";

/** Loads a deck of Home, or loads it anew. What it held stays until the answer is there, and after a failure. */
export function useDeckLoad(deckId: string) {
  const dispatch = useAppDispatch();
  const [progress, setProgress] = useState<Progress>("unasked");

  const load = useCallback(async () => {
    setProgress("loading");
    const answer = await dispatch(onSetDiscoveryGetDeck({ deckId }));
    setProgress(onSetDiscoveryGetDeck.fulfilled.match(answer) ? "loaded" : "failed");
  }, [dispatch, deckId]);

  return { progress, load };
}
