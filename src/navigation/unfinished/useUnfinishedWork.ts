import { useNavigation, usePreventRemove, useRoute } from "@react-navigation/native";
import { useEffect, useRef, useState } from "react";
import { declareWork, type SharedWork } from "@/navigation/unfinished/openWork";
import { useStableCallback } from "@/ui/timing/useStableCallback";

interface UnfinishedWork {
  /** False while closing the screen would lose nothing. */
  isOpen: boolean;
  /**
   * Called before the screen closes, whether by its arrow, the back key or a swipe. Call `leave` to close it.
   * Without this function, the screen closes without a question.
   */
  askToLeave?: (leave: () => void) => void;
  /** Set it if the app can have only one such work at a time. */
  shared?: SharedWork;
}

/**
 * Declares that the screen has unfinished work or a payment. Links, tabs and notifications then open above it, and going
 * back returns to it. Call the returned function when the work is done: the screen then closes without a question.
 */
export function useUnfinishedWork({ isOpen, askToLeave, shared }: UnfinishedWork): () => void {
  const navigation = useNavigation();
  const { key } = useRoute();
  const isFinished = useRef(false);
  const removeWork = useRef<() => void>(undefined);

  const finish = useStableCallback(() => {
    isFinished.current = true;
    removeWork.current?.();
  });

  useEffect(() => {
    if (!isOpen) return;
    isFinished.current = false;
    removeWork.current = declareWork(key, { shared, finish });
    return removeWork.current;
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
  /** False if the work continues in the screen below. */
  isAsked?: boolean;
}

/** The same for a screen that shows its own popup. Pass `question` to the popup. */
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
