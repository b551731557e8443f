import { useReactiveVar } from "@apollo/client/react";
import { useCallback, useState } from "react";
import { EnumPriceEditInputAction, handlePriceEditInput } from "@/ui/keyboard/keyboard";
import { LayerOnDemand } from "@/ui/overlay/layer/LayerOnDemand";
import { cancelPriceEdit } from "@/ui/overlay/price/answers";

const loadPriceEditor = () => import("@/ui/overlay/price/PriceEditor").then((module) => module.PriceEditor);

/** The price editor above the keyboard. It opens when `handlePriceEditInput` has the action `Open`. */
export function FloatingPriceInput() {
  const { action, value } = useReactiveVar(handlePriceEditInput);
  const isOpen = action === EnumPriceEditInputAction.Open;
  const [isMounted, setIsMounted] = useState(false);
  const onClosed = useCallback(() => setIsMounted(false), []);
  if (isOpen && !isMounted) setIsMounted(true);
  if (!isMounted) return null;
  return (
    <LayerOnDemand load={loadPriceEditor} onError={cancelPriceEdit} contentProps={{ isOpen, price: value, onClosed }} />
  );
}
