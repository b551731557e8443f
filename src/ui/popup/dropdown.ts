import { makeVar } from "@apollo/client/cache";

/** A row of a dropdown. Owners add what else they need and get the whole record back. */
export interface DropdownOption {
  id?: string | number;
  label: string;
}

interface DropdownState {
  open: boolean;
  data: readonly DropdownOption[];
  /** Asks the sheet to slide out. */
  closeSignal: boolean;
}

const defaultDropdown: DropdownState = { open: false, data: [], closeSignal: false };

export const dropdownVar = makeVar(defaultDropdown);

interface DropdownSelector {
  selectedValue: string;
  setSelectedValue?: (option: DropdownOption) => void;
}

/** The field that opened the sheet last. */
export const dropdownSelectorVar = makeVar<DropdownSelector>({ selectedValue: "" });

/** A sheet that is just sliding out comes back with the new options. */
export function handleOpenDropdown(data: readonly DropdownOption[]) {
  dropdownVar({ open: true, data, closeSignal: false });
}

export function handleCloseDropdown() {
  dropdownVar(defaultDropdown);
}

export function handleSignalCloseDropdown() {
  dropdownVar({ ...dropdownVar(), closeSignal: true });
}

export function handleDropdownSelectorVar({ selectedValue, setSelectedValue }: DropdownSelector) {
  dropdownSelectorVar({ selectedValue, setSelectedValue });
}
