import { createContext } from "react";
import { doNothing } from "@/state/doNothing";

/** Tells the form around a field that its text has been changed. */
export const FormChange = createContext<(isChanged: true) => void>(doNothing);
