import { useLazyValue } from "@/ui/onDemand/useLazyValue";
import type { EnumPopUpModalCategory } from "@/ui/overlay/confirmPopup/confirmPopup";
import { getContents } from "@/ui/overlay/contents";

interface ConfirmBodyProps {
  category: EnumPopUpModalCategory;
  table?: "popupBodies" | "wholePopups";
}

/** Loads and renders a feature's content for a confirm popup. */
export function ConfirmBody({ category, table = "popupBodies" }: ConfirmBodyProps) {
  const body = useLazyValue(async () => {
    const load = (await getContents())[table][category];
    return { Body: await load?.() };
  });
  return body?.Body ? <body.Body /> : null;
}
