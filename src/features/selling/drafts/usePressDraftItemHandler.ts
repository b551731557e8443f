import { useAtomValue } from "jotai";
import { useRef } from "react";
import { EnumScreenNames } from "@/config/screenNames";
import type { DraftRow } from "@/features/selling/drafts/draftList";
import type { Drafts } from "@/features/selling/drafts/useDraftTab";
import { checkCanUpload } from "@/features/selling/gate/checkCanUpload";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { RequiredTermsAgreementModalAtom } from "@/state/user/certification";
import { useWatchScreen } from "@/ui/overlay/layer/useWatchScreen";
import { useStableCallback } from "@/ui/timing/useStableCallback";

/** Pressing a draft selects it for deletion, or opens it if the seller can upload items. */
export function usePressDraftItemHandler({ selectedIds, toggle }: Drafts) {
  const lastPressedId = useRef<string>(undefined);
  const navigate = useTypeCastedNavigate();
  const watchScreen = useWatchScreen();
  const termsSheet = useAtomValue(RequiredTermsAgreementModalAtom);

  const registerMethod = () => navigate(EnumScreenNames.ScreenSellTossPage, { choosingMethods: true });
  const askForTerms = () => termsSheet.current?.present();

  const onPressItem = useStableCallback(async (item: DraftRow) => {
    // Deleting needs no check, and the seller may select several drafts quickly.
    if (selectedIds) return toggle(item.id);
    lastPressedId.current = item.id;
    const isSameScreen = watchScreen();
    const isStillInFront = () => lastPressedId.current === item.id && isSameScreen();
    const options = { isStillInFront, registerMethod, askForTerms };
    if (!(await checkCanUpload({ penaltyPolicy: "cache-first", ...options }))) return;
    navigate(EnumScreenNames.ScreenItemDraft, { item, newItem: true });
  });

  return { onPressItem, registerMethod };
}
