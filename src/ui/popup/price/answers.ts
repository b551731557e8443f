import { EnumPriceEditInputAction, handlePriceEditInput } from "@/ui/keyboard/keyboard";

export function submitPrice(value: number) {
  handlePriceEditInput({ action: EnumPriceEditInputAction.Submit, value });
}

export function cancelPriceEdit() {
  handlePriceEditInput({ action: EnumPriceEditInputAction.Cancel, value: 0 });
}
