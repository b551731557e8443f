import { createContext } from "react";
import { doNothing } from "@/state/doNothing";

/** Fields call this function when their text or choice changes, so that the surrounding form knows. */
export const FormChange = createContext<(isChanged: true) => void>(doNothing);
