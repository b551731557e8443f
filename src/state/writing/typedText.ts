import { useReactiveVar } from "@apollo/client/react";
import { atom, useAtomValue, useStore } from "jotai";
import { useMemo } from "react";
import { VeskStorageIds } from "@/session/storage";
import { atomWithVeskStorage } from "@/state/atoms";
import { userVar } from "@/state/user/session";

/** The unsent texts, by user and subject. */
const typedTextsAtom = atomWithVeskStorage<Record<string, string>>(VeskStorageIds.TypedTexts, {});

/**
 * Returns the text of an input, such as a chat room's. The text is stored on each change, and restored when the same user
 * returns, even after a restart of the app.
 */
export function useTypedText(subject: `${"chat" | "comments" | "comment"}/${string}`, initial = "") {
  const atoms = useStore();
  const userId = useReactiveVar(userVar)?.id;

  const field = useMemo(() => {
    const key = `${userId}/${subject}`;
    const textAtom = atom((get) => get(typedTextsAtom)[key] ?? initial);
    function setText(text: string) {
      atoms.set(typedTextsAtom, ({ [key]: _replaced, ...others }) =>
        text === initial ? others : { ...others, [key]: text },
      );
    }
    return {
      textAtom,
      setText,
      /** Resets the text after it was sent, unless the user has changed it since. */
      clearSent(sentText: string) {
        if (atoms.get(textAtom) === sentText) setText(initial);
      },
    };
  }, [atoms, userId, subject, initial]);

  return { ...field, text: useAtomValue(field.textAtom) };
}
