import { useReactiveVar } from "@apollo/client/react";
import { useCallback, useState } from "react";
import { EnumPriceEditInputAction, handlePriceEditInput } from "@/ui/keyboard/keyboard";
import { LayerOnDemand } from "@/ui/popup/layer/LayerOnDemand";
import { cancelPriceEdit } from "@/ui/popup/price/answers";

const loadPriceEditor = () => import("@/ui/popup/price/PriceEditor").then((module) => module.PriceEditor);

/** The price editor above the keyboard, for whoever writes `Open` into `handlePriceEditInput`. */
export function FloatingPriceInput() {
  const { action, value } = useReactiveVar(handlePriceEditInput);
  const isOpen = action === EnumPriceEditInputAction.Open;
  const [isPresent, setIsPresent] = useState(false);
  const onGone = useCallback(() => setIsPresent(false), []);
  if (isOpen && !isPresent) setIsPresent(true);
  if (!isPresent) return null;
  return <LayerOnDemand load={loadPriceEditor} abandon={cancelPriceEdit} given={{ isOpen, price: value, onGone }} />;
}
