import { useNavigation, usePreventRemove, useRoute } from "@react-navigation/native";
import { useEffect, useRef } from "react";
import { declareWork } from "@/navigation/unfinished/openWork";
import { useStableCallback } from "@/ui/timing/useStableCallback";

interface UnfinishedWork {
  /** False while closing the screen would lose nothing. */
  isOpen: boolean;
  /**
   * Asks before the screen is closed, by whatever way: its arrow, the back key, a swipe. `leave` closes it.
   * Without this the screen closes without a question.
   */
  askToLeave?: (leave: () => void) => void;
}

/**
 * Declares that the screen holds unfinished work or a payment. Links, tabs and notifications then open over it, and
 * going back returns to it. Call the result when the work is done: the screen then closes without a question.
 */
export function useUnfinishedWork({ isOpen, askToLeave }: UnfinishedWork): () => void {
  const navigation = useNavigation();
  const { key } = useRoute();
  const isFinished = useRef(false);
  const withdraw = useRef<() => void>(undefined);

  useEffect(() => {
    if (!isOpen) return;
    isFinished.current = false;
    withdraw.current = declareWork(key);
    return withdraw.current;
  }, [isOpen, key]);

  usePreventRemove(isOpen && askToLeave !== undefined, ({ data }) => {
    const leave = () => navigation.dispatch(data.action);
    if (isFinished.current || !askToLeave) return leave();
    askToLeave(() => {
      finish();
      leave();
    });
  });

  const finish = useStableCallback(() => {
    isFinished.current = true;
    withdraw.current?.();
  });
  return finish;
}
