import { type EnumPopUpModalCategory, handleModalVarDismissPop } from "@/ui/popup/confirmPopup";
import { getContents } from "@/ui/popup/contents";
import { useLoaded } from "@/ui/popup/layer/useLoaded";

/** What a feature shows between the text and the buttons of its own category. */
export function ConfirmBody({ category }: { category: EnumPopUpModalCategory }) {
  const body = useLoaded(async () => {
    const load = (await getContents()).popupBodies[category];
    return { Body: await load?.() };
  }, handleModalVarDismissPop);
  return body?.Body ? <body.Body /> : null;
}
