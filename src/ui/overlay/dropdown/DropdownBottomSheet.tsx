import { useReactiveVar } from "@apollo/client/react";
import { dropdownVar, handleCloseDropdown } from "@/ui/overlay/dropdown/dropdown";
import { LayerOnDemand } from "@/ui/overlay/layer/LayerOnDemand";

const loadOptions = () => import("@/ui/overlay/dropdown/DropdownOptions").then((module) => module.DropdownOptions);

/** The shared sheet with the options of all dropdowns. */
export function DropdownBottomSheet() {
  const { open } = useReactiveVar(dropdownVar);
  return open ? <LayerOnDemand load={loadOptions} onError={handleCloseDropdown} contentProps={{}} /> : null;
}
