import { createContext, useCallback, useEffect, useState } from "react";
import type { HostInstance } from "react-native";
import { readTitle } from "@/platform/screenReader";

interface DrawnHeading {
  id: string;
  text: HostInstance;
}

/** Hands a heading to the layer around it. Returns the function that takes it back. */
export const HeadingContext = createContext<((heading: DrawnHeading) => () => void) | undefined>(undefined);

/** For a layer that its first heading names: that one's id, and the value of the `HeadingContext` around its content. */
export function useFirstHeading() {
  const [headings, setHeadings] = useState<readonly DrawnHeading[]>([]);
  const first = headings[0];

  const addHeading = useCallback((added: DrawnHeading) => {
    setHeadings((others) => [...others, added]);
    return () => setHeadings((all) => all.filter((other) => other !== added));
  }, []);

  useEffect(() => {
    if (first) readTitle(first.text);
  }, [first]);

  return { headingId: first?.id, addHeading };
}
