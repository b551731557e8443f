import { useNavigation, usePreventRemove, useRoute } from "@react-navigation/native";
import { useEffect, useRef, useState } from "react";
import { declareWork, type SharedWork } from "@/navigation/unfinished/openWork";
import { useStableCallback } from "@/ui/timing/useStableCallback";

interface UnfinishedWork {
  /** False while closing the screen would lose nothing. */
  isOpen: boolean;
  /**
   * Asks before the screen is closed, by whatever way: its arrow, the back key, a swipe. `leave` closes it.
   * Without this the screen closes without a question.
   */
  askToLeave?: (leave: () => void) => void;
  /** Set where the app can hold only one work of the kind. */
  shared?: SharedWork;
}

/**
 * Declares that the screen holds unfinished work or a payment. Links, tabs and notifications then open over it, and
 * going back returns to it. Call the result when the work is done: the screen then closes without a question.
 */
export function useUnfinishedWork({ isOpen, askToLeave, shared }: UnfinishedWork): () => void {
  const navigation = useNavigation();
  const { key } = useRoute();
  const isFinished = useRef(false);
  const withdraw = useRef<() => void>(undefined);

  const finish = useStableCallback(() => {
    isFinished.current = true;
    withdraw.current?.();
  });

  useEffect(() => {
    if (!isOpen) return;
    isFinished.current = false;
    withdraw.current = declareWork(key, { shared, finish });
    return withdraw.current;
  }, [isOpen, key, shared, finish]);

  usePreventRemove(isOpen && askToLeave !== undefined, ({ data }) => {
    const leave = () => navigation.dispatch(data.action);
    if (isFinished.current || !askToLeave) return leave();
    askToLeave(() => {
      finish();
      leave();
    });
  });

  return finish;
}

interface AskedWork extends Omit<UnfinishedWork, "askToLeave"> {
  /** False where the work goes on in the screen beneath. */
  isAsked?: boolean;
}

/** The same for a screen that draws its own question. `question` goes to the popup. */
export function useQuestionBeforeLeaving({ isAsked = true, ...work }: AskedWork) {
  const [leave, setLeave] = useState<() => void>();
  const askToLeave = isAsked ? (answer: () => void) => setLeave(() => answer) : undefined;
  const finish = useUnfinishedWork({ ...work, askToLeave });
  const close = () => setLeave(undefined);

  const question = {
    open: leave !== undefined,
    setter: close,
    action() {
      close();
      leave?.();
    },
  };
  return { question, finish };
}
