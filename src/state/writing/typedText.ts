import { useReactiveVar } from "@apollo/client/react";
import { atom, useAtomValue, useStore } from "jotai";
import { useMemo } from "react";
import { VeskStorageIds } from "@/session/storage";
import { atomWithVeskStorage } from "@/state/atoms";
import { userVar } from "@/state/person/session";

/** Texts that were typed and not sent yet, by their writer and by what they belong to. */
const typedTextsAtom = atomWithVeskStorage<Record<string, string>>(VeskStorageIds.TypedTexts, {});

/**
 * The text of a field that stands alone, such as a chat room's. It is stored with each change, and is there again
 * when the same user comes back, also in another run of the app.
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
      /** Empties the field, unless its text has changed since. */
      clearSent: (sent: string) => atoms.get(textAtom) === sent && setText(initial),
    };
  }, [atoms, userId, subject, initial]);

  return { ...field, text: useAtomValue(field.textAtom) };
}
