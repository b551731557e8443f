import { useNavigation } from "@react-navigation/native";
import { useAtomValue } from "jotai";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import graphqlClient from "@/api/graphql/client";
import { SELLER_UPDATE_SELLING_ITEM } from "@/api/graphql/documents/sellingItem";
import { sendError } from "@/api/graphql/errorReports";
import { EnumResolverName } from "@/api/graphql/resolverNames";
import { EnumScreenNames } from "@/config/screenNames";
import { mayWrite } from "@/features/selling/gate/sellerStanding";
import { ALL_DONE } from "@/features/session/certificationStep";
import { useGetUserSellerCertification } from "@/features/session/useGetUserSellerCertification";
import { whenSignedIn } from "@/navigation/whenSignedIn";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { CertificationAtom, EnumSellerCertificationStep } from "@/state/person/certification";
import { uploadSellingItemVar } from "@/state/selling/draft";
import { EnumBottomModalCategory, handleOpenBottomModal } from "@/ui/popup/bottomModal";
import { toastFailure } from "@/ui/popup/explainFailure";
import { useSendOnce } from "@/ui/timing/sendOnce";

async function createDraft() {
  try {
    const { data } = await graphqlClient.mutate({
      mutation: SELLER_UPDATE_SELLING_ITEM,
      variables: { updateSellingItemArgs: { designerIds: [], condition: "UNKNOWN" } },
    });
    return data?.sellerUpdateSellingItem;
  } catch (error) {
    toastFailure(error);
    sendError(EnumResolverName.sellerUpdateSellingItem, error);
    return undefined;
  }
}

/** Starts a new draft for a seller who may write one, and opens it. */
function usePressUploadBtn() {
  const navigation = useNavigation();
  const navigate = useTypeCastedNavigate();
  const logEvent = useLogEvent();
  const registerMethod = () => navigate(EnumScreenNames.ScreenSellTossPage, { choosingMethods: true });
  const askForTerms = () => handleOpenBottomModal(EnumBottomModalCategory.CertifiedAccount, registerMethod);

  const [handleOnPressUpload] = useSendOnce(async () => {
    if (!(await mayWrite({ penaltyPolicy: "network-only", registerMethod, askForTerms }))) return;
    logEvent({ event_id: EnumBrazeEventIds.TapAddNewItem, screen: "upload_main" });
    const draft = await createDraft();
    if (!draft) return;
    // Whoever went on while the server was busy stays there.
    if (!navigation.isFocused()) return;
    uploadSellingItemVar(draft);
    navigate(EnumScreenNames.ScreenItemDraft, { newItem: true });
    VeskStorage.set(VeskStorageIds.SellerCertifiedDone, EnumSellerCertificationStep.AfterCertificationProcess);
  });

  return { handleOnPressUpload };
}

/** Gives the way into a direct sale from either page: through sign-in and certification, where these are missing. */
export function useDirectSale() {
  const navigate = useTypeCastedNavigate();
  const logEvent = useLogEvent();
  const storedStep = useAtomValue(CertificationAtom);
  const readStep = useGetUserSellerCertification();
  const { handleOnPressUpload } = usePressUploadBtn();

  return (tab: "sell" | "draft") => {
    function goOnFrom(step = 1) {
      if (step < ALL_DONE) return navigate(EnumScreenNames.ScreenCertification);
      logEvent({ event_id: EnumBrazeEventIds.tap_sell_type_direct_button, type: "direct", tab });
      return handleOnPressUpload();
    }

    return whenSignedIn(
      () => goOnFrom(storedStep),
      async () => goOnFrom(await readStep()),
    );
  };
}
