import { makeVar } from "@apollo/client/cache";
import type { DerivedValue } from "react-native-reanimated";

const slideVar = () => makeVar<DerivedValue<number> | null>(null);

/** The vertical offset of the filter modal's sheet. Null while the modal is not mounted. */
export const fitlerModalTransitionYVar = slideVar();

/**
 * The same for the modals that serve a single list.
 * @notUsedYet
 */
export const modalTransitionYVar = slideVar();
/** @notUsedYet */
export const brandEndModalTransitionYVar = slideVar();
/** @notUsedYet */
export const lineupModalTransitionYVar = slideVar();
