import { useReactiveVar } from "@apollo/client/react";
import { handleCloseModalPickerImageConfirm, modalPickerImageConfirmVar } from "@/ui/popup/imageConfirm";
import { LayerOnDemand } from "@/ui/popup/layer/LayerOnDemand";

const loadDialog = () =>
  import("@/ui/popup/imageConfirm/ImageConfirmDialog").then((module) => module.ImageConfirmDialog);

export function PopUpConfirmPickerImage() {
  const { open } = useReactiveVar(modalPickerImageConfirmVar);
  return open ? (
    <LayerOnDemand load={loadDialog} onError={handleCloseModalPickerImageConfirm} contentProps={{}} />
  ) : null;
}
