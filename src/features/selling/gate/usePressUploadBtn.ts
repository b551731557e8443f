import { useAtomValue } from "jotai";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import graphqlClient from "@/api/graphql/client";
import { SELLER_UPDATE_SELLING_ITEM } from "@/api/graphql/documents/sellingItem";
import { sendError } from "@/api/graphql/errorReports";
import { EnumResolverName } from "@/api/graphql/resolverNames";
import { EnumScreenNames } from "@/config/screenNames";
import { checkCanUpload } from "@/features/selling/gate/checkCanUpload";
import { ALL_DONE } from "@/features/session/certificationStep";
import { useGetUserSellerCertification } from "@/features/session/useGetUserSellerCertification";
import { whenSignedIn } from "@/navigation/whenSignedIn";
import { useIsInFront } from "@/routes/useIsInFront";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { uploadSellingItemVar } from "@/state/selling/draft";
import { CertificationAtom, EnumSellerCertificationStep } from "@/state/user/certification";
import { EnumBottomModalCategory, handleOpenBottomModal } from "@/ui/overlay/bottomModal/bottomModal";
import { useWatchScreen } from "@/ui/overlay/layer/useWatchScreen";
import { showFailureToast } from "@/ui/overlay/popup/showFailure";
import { useSendOnce } from "@/ui/timing/sendOnce";

async function createDraft() {
  try {
    const { data } = await graphqlClient.mutate({
      mutation: SELLER_UPDATE_SELLING_ITEM,
      variables: { updateSellingItemArgs: { designerIds: [], condition: "UNKNOWN" } },
    });
    return data?.sellerUpdateSellingItem;
  } catch (error) {
    showFailureToast(error);
    sendError(EnumResolverName.sellerUpdateSellingItem, error);
    return undefined;
  }
}

/** Creates a new draft and opens it, if the seller can upload items. */
function usePressUploadBtn() {
  const navigate = useTypeCastedNavigate();
  const logEvent = useLogEvent();
  const watchScreen = useWatchScreen();
  const registerMethod = () => navigate(EnumScreenNames.ScreenSellTossPage, { choosingMethods: true });
  const askForTerms = () => handleOpenBottomModal(EnumBottomModalCategory.CertifiedAccount, registerMethod);

  const [handleOnPressUpload] = useSendOnce(async () => {
    const isStillInFront = watchScreen();
    const options = { isStillInFront, registerMethod, askForTerms };
    if (!(await checkCanUpload({ penaltyPolicy: "network-only", ...options }))) return;
    logEvent({ event_id: EnumBrazeEventIds.TapAddNewItem, screen: "upload_main" });
    const draft = await createDraft();
    if (!draft || !isStillInFront()) return;
    uploadSellingItemVar(draft);
    navigate(EnumScreenNames.ScreenItemDraft, { newItem: true });
    VeskStorage.set(VeskStorageIds.SellerCertifiedDone, EnumSellerCertificationStep.AfterCertificationProcess);
  });

  return { handleOnPressUpload };
}

/** Returns a function that starts a direct sale, after sign-in and certification if these are missing. */
export function useDirectSale() {
  const navigate = useTypeCastedNavigate();
  const logEvent = useLogEvent();
  const storedStep = useAtomValue(CertificationAtom);
  const readStep = useGetUserSellerCertification();
  const { handleOnPressUpload } = usePressUploadBtn();
  const isInFront = useIsInFront();

  return (tab: "sell" | "draft") => {
    function continueFrom(step = 1) {
      // After a sign-in, the user may have followed a link before the step was known.
      if (!isInFront()) return;
      if (step < ALL_DONE) return navigate(EnumScreenNames.ScreenCertification);
      logEvent({ event_id: EnumBrazeEventIds.tap_sell_type_direct_button, type: "direct", tab });
      return handleOnPressUpload();
    }

    return whenSignedIn(
      () => continueFrom(storedStep),
      async () => continueFrom(await readStep()),
    );
  };
}
