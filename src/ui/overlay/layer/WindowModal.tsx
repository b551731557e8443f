import { Modal, type ModalProps } from "react-native";
import type { CloseReason } from "@/ui/overlay/layer/layers";
import { requestClose } from "@/ui/overlay/layer/unsentText";
import { LayerProvider, useLayer } from "@/ui/overlay/layer/useLayer";

interface WindowModalProps extends Omit<ModalProps, "onRequestClose"> {
  /** Decides for each reason whether the modal closes. */
  onRequestClose: (reason: CloseReason) => void;
}

/** A `Modal` of React Native: a window of its own, above everything else. */
export function WindowModal({ visible = true, onRequestClose, children, ...props }: WindowModalProps) {
  const layer = useLayer(onRequestClose, { isOpen: visible, isNativeModal: true });
  return (
    <Modal
      statusBarTranslucent
      navigationBarTranslucent
      visible={visible}
      {...props}
      // On Android, an open modal handles the back key itself.
      onRequestClose={() => requestClose(layer, "back")}
    >
      <LayerProvider layer={layer}>{children}</LayerProvider>
    </Modal>
  );
}
