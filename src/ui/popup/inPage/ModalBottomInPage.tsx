import { useReactiveVar } from "@apollo/client/react";
import { handleCloseModalBottomInPage, modalBottomInPageVar } from "@/ui/popup/bottomModalInPage";
import { LayerOnDemand } from "@/ui/popup/layer/LayerOnDemand";

const loadSheet = () => import("@/ui/popup/inPage/InPageSheet").then((module) => module.InPageSheet);

/** A bottom modal that belongs to a page. */
export function ModalBottomInPage() {
  const { open, category } = useReactiveVar(modalBottomInPageVar);
  return open ? (
    <LayerOnDemand key={category} load={loadSheet} onError={handleCloseModalBottomInPage} contentProps={{ category }} />
  ) : null;
}
