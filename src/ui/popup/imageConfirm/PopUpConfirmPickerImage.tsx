import { useReactiveVar } from "@apollo/client/react";
import { handleCloseModalPickerImageConfirm, modalPickerImageConfirmVar } from "@/ui/popup/imageConfirm";
import { OnDemand } from "@/ui/popup/layer/OnDemand";

const loadDialog = () =>
  import("@/ui/popup/imageConfirm/ImageConfirmDialog").then((module) => module.ImageConfirmDialog);

export function PopUpConfirmPickerImage() {
  const { open } = useReactiveVar(modalPickerImageConfirmVar);
  return open ? <OnDemand load={loadDialog} abandon={handleCloseModalPickerImageConfirm} given={{}} /> : null;
}
