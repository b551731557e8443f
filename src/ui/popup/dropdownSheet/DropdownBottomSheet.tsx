import { useReactiveVar } from "@apollo/client/react";
import { dropdownVar, handleCloseDropdown } from "@/ui/popup/dropdown";
import { OnDemand } from "@/ui/popup/layer/OnDemand";

const loadOptions = () => import("@/ui/popup/dropdownSheet/DropdownOptions").then((module) => module.DropdownOptions);

/** The one sheet for the options of all dropdowns. */
export function DropdownBottomSheet() {
  const { open } = useReactiveVar(dropdownVar);
  return open ? <OnDemand load={loadOptions} abandon={handleCloseDropdown} given={{}} /> : null;
}
