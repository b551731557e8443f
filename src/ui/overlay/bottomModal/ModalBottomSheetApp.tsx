import { useReactiveVar } from "@apollo/client/react";
import { bottomModalVar, handleCloseBottomModal } from "@/ui/overlay/bottomModal/bottomModal";
import { identityKey } from "@/ui/overlay/layer/identityKey";
import { LayerOnDemand } from "@/ui/overlay/layer/LayerOnDemand";

const loadBottomModal = () => import("@/ui/overlay/bottomModal/BottomModal").then((module) => module.BottomModal);

/** Renders the app-wide bottom modal. */
export function ModalBottomSheetApp() {
  const { open, categories } = useReactiveVar(bottomModalVar);
  const category = categories.at(-1);
  if (!open || !category) return null;
  return (
    <LayerOnDemand
      key={identityKey(categories)}
      load={loadBottomModal}
      onError={handleCloseBottomModal}
      contentProps={{ category }}
    />
  );
}
