/*
 * Renders the checkbox that makes an address the default; the caller holds its state.
 */
import { CheckBox } from "@/ui/choice/CheckBox";
import { koreanTexts } from "@/ui/strings/texts";

export function DefaultAddressCheck({ checked, onPress }: { checked: boolean; onPress: () => void }) {
  return <CheckBox label={koreanTexts.set_default_address} checked={checked} reach={10} onPress={onPress} />;
}
