import { useEffect, useRef, useState } from "react";
import type { TextInput } from "react-native";
import { onKeyboard } from "@/platform/keyboard";
import type { FormLabelWithInputProps } from "@/ui/input/FormLabelWithInput";

export function useFormInput(props: FormLabelWithInputProps) {
  const [text, setText] = useState(props.value ?? "");
  const [isFocused, setIsFocused] = useState(false);
  const ref = useRef<TextInput>(null);

  // Android keeps the focus in a field whose keyboard the user has put away.
  useEffect(() => onKeyboard("didHide", () => ref.current?.blur()), []);

  function accept(next: string) {
    setText(next);
    props.onChangeText?.(next);
  }

  function change(next: string) {
    // A pattern with the flag "g" would remember where it stopped.
    if (!props.regExp || next.search(props.regExp) >= 0) accept(next);
    props.setIsValueChanged?.(true);
  }

  function clear() {
    accept("");
    // The press itself takes the focus away; one goes on typing.
    setTimeout(() => ref.current?.focus());
  }

  function blur() {
    setIsFocused(false);
    props.onBlur?.();
  }

  return {
    text,
    isClearable: isFocused && text !== "",
    clear,
    field: { ref, value: text, onChangeText: change, onFocus: () => setIsFocused(true), onBlur: blur },
  };
}
