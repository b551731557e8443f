/*
 * Subscribes to the `modalStack` variable and draws one layer for each item of its stack, in
 * order. Answers other than "Cancel" do not remove a sheet here.
 */
import { useReactiveVar } from "@apollo/client/react";
import { useEffect } from "react";
import { identityKey } from "@/ui/overlay/layer/identityKey";
import { LayerOnDemand } from "@/ui/overlay/layer/LayerOnDemand";
import { modalStack, popFromModalStack } from "@/ui/overlay/modalStack/modalStack";

/**
 * Defined outside the component, so that each render passes the same function.
 */
const loadStackItem = () => import("@/ui/overlay/modalStack/StackItemModal").then((module) => module.StackItemModal);

/** Renders the sheets of the modal stack, and removes cancelled ones. */
export function StackModal() {
  const { stack, action } = useReactiveVar(modalStack);

  useEffect(() => {
    // The action's own category is "Cancel", so the sheet to remove is found by
    // `originalCategory`.
    if (action?.category === "Cancel") popFromModalStack(action.originalCategory);
  }, [action]);

  return stack.map((item) => (
    <LayerOnDemand
      key={identityKey(item)}
      load={loadStackItem}
      onError={() => popFromModalStack(item.category)}
      contentProps={{ item }}
    />
  ));
}
