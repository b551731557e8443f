import { makeVar } from "@apollo/client/cache";
import { useReactiveVar } from "@apollo/client/react";
import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { handleBtnLoading, purchaseInfoVar } from "@/state/buying/checkout";

const stepsUnderWayVar = makeVar(0);

/** Locks the checkout for a step of a payment. The step goes on also where the buyer leaves the screen that began it. */
export async function whileLocked(step: () => unknown) {
  stepsUnderWayVar(stepsUnderWayVar() + 1);
  handleBtnLoading(true);
  try {
    await step();
  } finally {
    stepsUnderWayVar(stepsUnderWayVar() - 1);
  }
}

/** The one way out of the lock: the buyer stands on the checkout, and no step of a payment is under way. */
export function useUnlockCheckout() {
  const { btnLoading } = useReactiveVar(purchaseInfoVar);
  const isOver = useReactiveVar(stepsUnderWayVar) === 0;
  useFocusEffect(
    useCallback(() => {
      if (btnLoading && isOver) handleBtnLoading(false);
    }, [btnLoading, isOver]),
  );
}
