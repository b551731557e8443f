import { makeVar } from "@apollo/client/cache";
import type { MomentDesignerGroup } from "@/state/messages/community";

/** The two lists of brands under an index of letters: the feed's, and that of a post being written. */
export const EnumPcFilterTarget = { Brand: 0, RegistrationModalBrand: 1 } as const;
export type EnumPcFilterTarget = (typeof EnumPcFilterTarget)[keyof typeof EnumPcFilterTarget];

export interface PcBrandPickerState {
  letter: string | undefined;
  /** A new time leads the list to the letter again, even when it is the same one. */
  letterSelectedAt: number;
  letters: string[];
  /** Where in the sorted list each letter begins, and where each brand stands. */
  letterIndices: Partial<Record<string, number>>;
  selectedDesignerIds: Partial<Record<string, MomentDesignerGroup>>;
}

const defaultPcFilter: PcBrandPickerState = {
  letter: "A",
  letterSelectedAt: 0,
  letters: [],
  letterIndices: {},
  selectedDesignerIds: {},
};

const filterPcBrandEnd = makeVar(defaultPcFilter);
const filterPcRegistrationBrandEnd = makeVar(defaultPcFilter);

export const filterPcTargetModal = {
  [EnumPcFilterTarget.Brand]: filterPcBrandEnd,
  [EnumPcFilterTarget.RegistrationModalBrand]: filterPcRegistrationBrandEnd,
};

export function handlePcFilterTargetModal(target: EnumPcFilterTarget, change: Partial<PcBrandPickerState>) {
  const picker = filterPcTargetModal[target];
  picker({ ...picker(), ...change });
}

export function chooseLetter(target: EnumPcFilterTarget, letter = "A") {
  handlePcFilterTargetModal(target, { letter, letterSelectedAt: Date.now() });
}

/** The brands of both tiers, sorted by name. */
export const PcSelectableDesignersVar = makeVar<MomentDesignerGroup[]>([]);
