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
  const setFormChanged = useContext(FormChange);
  const ref = useRef<TextInput>(null);

  // On Android, an input keeps the focus when the user closes the keyboard.
  useEffect(() => onKeyboard("didHide", () => ref.current?.blur()), []);

  function updateText(next: string) {
    setOwnText(next);
    props.onChangeText?.(next);
    setFormChanged(true);
  }

  function change(next: string) {
    // `search` instead of `test`, because `test` keeps state for a pattern with the flag "g".
    if (!props.regExp || next.search(props.regExp) >= 0) updateText(next);
    props.setIsValueChanged?.(true);
  }

  function clear() {
    updateText("");
    ref.current?.focus();
  }

  function focus() {
    setIsFocused(true);
    props.onFocus?.();
  }

  function blur() {
    // A press on the clear button blurs the input first, so the button must stay visible for a moment.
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
