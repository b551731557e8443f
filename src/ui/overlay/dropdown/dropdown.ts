import { makeVar } from "@apollo/client/cache";

/** An option of a dropdown. It can have more fields, which `setSelectedValue` also receives. */
export interface DropdownOption {
  id?: string | number;
  label: string;
}

interface DropdownState {
  open: boolean;
  data: readonly DropdownOption[];
  /** Starts the close animation. */
  closeSignal: boolean;
}

const defaultDropdown: DropdownState = { open: false, data: [], closeSignal: false };

export const dropdownVar = makeVar(defaultDropdown);

interface DropdownSelector {
  selectedValue: string;
  setSelectedValue?: (option: DropdownOption) => void;
}

/** The dropdown that opened the sheet last. */
export const dropdownSelectorVar = makeVar<DropdownSelector>({ selectedValue: "" });

/** Opens the sheet. If it is closing, it opens again with the new options. */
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
