import { makeVar } from "@apollo/client/cache";
import type { DerivedValue } from "react-native-reanimated";

const slideVar = () => makeVar<DerivedValue<number> | null>(null);

/** How far the filter modal's sheet is pushed down, for as long as its host is mounted. */
export const fitlerModalTransitionYVar = slideVar();

/** The same for the modals that serve a single list. */
export const modalTransitionYVar = slideVar();
export const brandEndModalTransitionYVar = slideVar();
export const lineupModalTransitionYVar = slideVar();
