import { useNavigation } from "@react-navigation/native";
import { useAtomValue } from "jotai";
import { EnumScreenNames } from "@/config/screenNames";
import type { DraftRow } from "@/features/selling/drafts/draftList";
import type { Drafts } from "@/features/selling/drafts/useDraftTab";
import { mayWrite } from "@/features/selling/gate/sellerStanding";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { RequiredTermsAgreementModalAtom } from "@/state/person/certification";
import { uploadSellingItemVar } from "@/state/selling/draft";
import { useStableCallback } from "@/ui/timing/useStableCallback";

/** A press on a draft opens it, or chooses it for deletion, once the seller is known to be in good standing. */
export function usePressDraftItemHandler({ selectedIds, toggle }: Drafts) {
  const navigation = useNavigation();
  const navigate = useTypeCastedNavigate();
  const termsSheet = useAtomValue(RequiredTermsAgreementModalAtom);

  const registerMethod = () => navigate(EnumScreenNames.ScreenSellTossPage, { choosingMethods: true });
  const askForTerms = () => termsSheet.current?.present();

  const onPressItem = useStableCallback(async (item: DraftRow) => {
    if (!(await mayWrite({ penaltyPolicy: "cache-first", registerMethod, askForTerms }))) return;
    if (selectedIds) return toggle(item.id);
    // An earlier press has opened a draft meanwhile, or the seller has gone elsewhere.
    if (!navigation.isFocused()) return;
    uploadSellingItemVar(item);
    navigate(EnumScreenNames.ScreenItemDraft, { item, newItem: true });
  });

  return { onPressItem, registerMethod };
}
