import { createContext, useCallback, useEffect, useState } from "react";
import type { HostInstance } from "react-native";
import { focusTitle } from "@/platform/screenReader";

interface DrawnHeading {
  id: string;
  text: HostInstance;
}

/** Registers a heading with the surrounding layer. Returns a function that removes it. */
export const HeadingContext = createContext<((heading: DrawnHeading) => () => void) | undefined>(undefined);

/** Returns the ID of the first heading in a layer, and the value for the layer's `HeadingContext`. */
export function useFirstHeading() {
  const [headings, setHeadings] = useState<readonly DrawnHeading[]>([]);
  const first = headings[0];

  const addHeading = useCallback((added: DrawnHeading) => {
    setHeadings((others) => [...others, added]);
    return () => setHeadings((all) => all.filter((other) => other !== added));
  }, []);

  useEffect(() => {
    if (first) focusTitle(first.text);
  }, [first]);

  return { headingId: first?.id, addHeading };
}
