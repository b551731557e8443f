import { useReactiveVar } from "@apollo/client/react";
import { bottomModalVar, handleCloseBottomModal } from "@/ui/popup/bottomModal";
import { identityKey } from "@/ui/popup/layer/identityKey";
import { LayerOnDemand } from "@/ui/popup/layer/LayerOnDemand";

const loadBottomModal = () => import("@/ui/popup/bottomModal/BottomModal").then((module) => module.BottomModal);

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
