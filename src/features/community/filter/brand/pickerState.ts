import { makeVar } from "@apollo/client/cache";
import type { MomentDesignerGroup } from "@/state/messages/community";

/** The two brand lists with an index of initials: in the feed's filter, and in the form of a post. */
export const EnumPcFilterTarget = { Brand: 0, RegistrationModalBrand: 1 } as const;
export type EnumPcFilterTarget = (typeof EnumPcFilterTarget)[keyof typeof EnumPcFilterTarget];

export interface PcBrandPickerState {
  letter: string | undefined;
  /** Changes with every press, so that the list scrolls again when the same letter is pressed. */
  letterSelectedAt: number;
  letters: string[];
  /** Indices in the sorted list: of the first brand by letter, and of each brand by id. */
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
