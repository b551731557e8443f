import { useNavigation } from "@react-navigation/native";
import { useAtomValue } from "jotai";
import { EnumScreenNames } from "@/config/screenNames";
import type { DraftRow } from "@/features/selling/drafts/draftList";
import type { Drafts } from "@/features/selling/drafts/useDraftTab";
import { checkCanUpload } from "@/features/selling/gate/checkCanUpload";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { uploadSellingItemVar } from "@/state/selling/draft";
import { RequiredTermsAgreementModalAtom } from "@/state/user/certification";
import { useWatchScreen } from "@/ui/overlay/layer/useWatchScreen";
import { useStableCallback } from "@/ui/timing/useStableCallback";

/** Pressing a draft opens it, or selects it for deletion, if the seller can upload items. */
export function usePressDraftItemHandler({ selectedIds, toggle }: Drafts) {
  const navigation = useNavigation();
  const navigate = useTypeCastedNavigate();
  const watchScreen = useWatchScreen();
  const termsSheet = useAtomValue(RequiredTermsAgreementModalAtom);

  const registerMethod = () => navigate(EnumScreenNames.ScreenSellTossPage, { choosingMethods: true });
  const askForTerms = () => termsSheet.current?.present();

  const onPressItem = useStableCallback(async (item: DraftRow) => {
    const options = { isStillInFront: watchScreen(), registerMethod, askForTerms };
    if (!(await checkCanUpload({ penaltyPolicy: "cache-first", ...options }))) return;
    if (selectedIds) return toggle(item.id);
    // An earlier press may have opened a draft during the check, or the seller has left the screen.
    if (!navigation.isFocused()) return;
    uploadSellingItemVar(item);
    navigate(EnumScreenNames.ScreenItemDraft, { item, newItem: true });
  });

  return { onPressItem, registerMethod };
}
