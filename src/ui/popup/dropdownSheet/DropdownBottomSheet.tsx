import { useReactiveVar } from "@apollo/client/react";
import { dropdownVar, handleCloseDropdown } from "@/ui/popup/dropdown";
import { LayerOnDemand } from "@/ui/popup/layer/LayerOnDemand";

const loadOptions = () => import("@/ui/popup/dropdownSheet/DropdownOptions").then((module) => module.DropdownOptions);

/** The shared sheet with the options of all dropdowns. */
export function DropdownBottomSheet() {
  const { open } = useReactiveVar(dropdownVar);
  return open ? <LayerOnDemand load={loadOptions} onError={handleCloseDropdown} contentProps={{}} /> : null;
}
