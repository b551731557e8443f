import { useContext, useState } from "react";
import { FormForModalPostCode } from "@/features/addresses/postcode/FormForModalPostCode";
import { ScreenDaumPostcode } from "@/features/addresses/postcode/ScreenDaumPostcode";
import { hideKeyboard } from "@/platform/keyboard";
import type { PostcodeSelection } from "@/platform/postcode/types";
import { FormChange } from "@/ui/input/formChange";

interface PostcodeFieldProps {
  labelText: string;
  value: string;
  onPick: (selection: PostcodeSelection) => void;
}

/** The address field with its search. */
export function PostcodeField({ labelText, value, onPick }: PostcodeFieldProps) {
  const [isSearching, setIsSearching] = useState(false);
  const setFormChanged = useContext(FormChange);

  function search() {
    hideKeyboard();
    setIsSearching(true);
  }

  function pick(selection: PostcodeSelection) {
    onPick(selection);
    const isSame = value !== "" && [selection.roadAddress, selection.jibunAddress].includes(value);
    if (!isSame) setFormChanged(true);
    setIsSearching(false);
  }

  return (
    <>
      <FormForModalPostCode labelText={labelText} value={value} onClick={search} />
      {isSearching && <ScreenDaumPostcode callback={pick} cancel={() => setIsSearching(false)} />}
    </>
  );
}
