import { createContext } from "react";
import { doNothing } from "@/state/doNothing";

/** Inputs call this function when their text changes, so that the surrounding form knows. */
export const FormChange = createContext<(isChanged: true) => void>(doNothing);
