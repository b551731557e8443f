import { useReactiveVar } from "@apollo/client/react";
import { handleCloseModalPickerImageConfirm, modalPickerImageConfirmVar } from "@/ui/overlay/imageConfirm/imageConfirm";
import { LayerOnDemand } from "@/ui/overlay/layer/LayerOnDemand";

const loadDialog = () =>
  import("@/ui/overlay/imageConfirm/ImageConfirmDialog").then((module) => module.ImageConfirmDialog);

export function PopUpConfirmPickerImage() {
  const { open } = useReactiveVar(modalPickerImageConfirmVar);
  return open ? (
    <LayerOnDemand load={loadDialog} onError={handleCloseModalPickerImageConfirm} contentProps={{}} />
  ) : null;
}
