import { useContext, useEffect, useRef, useState } from "react";
import type { TextInput } from "react-native";
import { onKeyboard } from "@/platform/keyboard";
import type { FormLabelWithInputProps } from "@/ui/input/FormLabelWithInput";
import { FormChange } from "@/ui/input/formChange";

const CLEAR_PRESS_MS = 200;

export function useFormInput(props: FormLabelWithInputProps) {
  const [ownText, setOwnText] = useState(props.defaultValue ?? "");
  const text = props.value ?? ownText;
  const [isFocused, setIsFocused] = useState(false);
  const tellForm = useContext(FormChange);
  const ref = useRef<TextInput>(null);

  // Android keeps the focus in a field whose keyboard the user has put away.
  useEffect(() => onKeyboard("didHide", () => ref.current?.blur()), []);

  function accept(next: string) {
    setOwnText(next);
    props.onChangeText?.(next);
    tellForm(true);
  }

  function change(next: string) {
    // A pattern with the flag "g" would remember where it stopped.
    if (!props.regExp || next.search(props.regExp) >= 0) accept(next);
    props.setIsValueChanged?.(true);
  }

  function clear() {
    accept("");
    ref.current?.focus();
  }

  function focus() {
    setIsFocused(true);
    props.onFocus?.();
  }

  function blur() {
    // A press on the clear button takes the focus first; the button has to outlast it.
    setTimeout(() => setIsFocused(ref.current?.isFocused() ?? false), CLEAR_PRESS_MS);
    props.onBlur?.();
  }

  return {
    text,
    isClearable: isFocused && props.editable !== false && text !== "",
    clear,
    field: { ref, value: text, onChangeText: change, onFocus: focus, onBlur: blur },
  };
}
