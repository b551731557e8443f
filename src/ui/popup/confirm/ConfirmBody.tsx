import { useLoaded } from "@/ui/onDemand/useLoaded";
import type { EnumPopUpModalCategory } from "@/ui/popup/confirmPopup";
import { getContents } from "@/ui/popup/contents";

interface ConfirmBodyProps {
  category: EnumPopUpModalCategory;
  table?: "popupBodies" | "wholePopups";
}

/** What a feature shows in the confirm popup of its own category. */
export function ConfirmBody({ category, table = "popupBodies" }: ConfirmBodyProps) {
  const body = useLoaded(async () => {
    const load = (await getContents())[table][category];
    return { Body: await load?.() };
  });
  return body?.Body ? <body.Body /> : null;
}
