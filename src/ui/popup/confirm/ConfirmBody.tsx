import { type EnumPopUpModalCategory, handleModalVarDismissPop } from "@/ui/popup/confirmPopup";
import { getContents } from "@/ui/popup/contents";
import { useLoaded } from "@/ui/popup/layer/useLoaded";

interface ConfirmBodyProps {
  category: EnumPopUpModalCategory;
  table?: "popupBodies" | "wholePopups";
}

/** What a feature shows in the confirm popup of its own category. */
export function ConfirmBody({ category, table = "popupBodies" }: ConfirmBodyProps) {
  const body = useLoaded(async () => {
    const load = (await getContents())[table][category];
    return { Body: await load?.() };
  }, handleModalVarDismissPop);
  return body?.Body ? <body.Body /> : null;
}
