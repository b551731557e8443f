import { useReactiveVar } from "@apollo/client/react";
import { handleCloseModalBottomInPage, modalBottomInPageVar } from "@/ui/overlay/inPageModal/bottomModalInPage";
import { LayerOnDemand } from "@/ui/overlay/layer/LayerOnDemand";

const loadSheet = () => import("@/ui/overlay/inPageModal/InPageSheet").then((module) => module.InPageSheet);

/** A bottom modal that belongs to a page. */
export function ModalBottomInPage() {
  const { open, category } = useReactiveVar(modalBottomInPageVar);
  return open ? (
    <LayerOnDemand key={category} load={loadSheet} onError={handleCloseModalBottomInPage} contentProps={{ category }} />
  ) : null;
}
