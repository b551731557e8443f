import { CommonActions, useNavigation } from "@react-navigation/native";
import { useCallback, useEffect, useRef } from "react";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import { trackErrorBase } from "@/api/graphql/errorReports";
import { EnumScreenNames } from "@/config/screenNames";
import { resetMomentRegistrationData } from "@/features/postWriting/resetWriting";
import { uploadMomentImage } from "@/features/postWriting/uploadMomentImage";
import { GIVE_UP_POST_QUESTION } from "@/navigation/back/answerBackKey";
import { useUnfinishedWork } from "@/navigation/unfinished/useUnfinishedWork";
import { playHaptic } from "@/platform/haptics";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import {
  clearMomentImageList,
  clearMomentSelectedAlbum,
  type MomentGalleryImage,
  restoreMomentSelectedImage,
  setMomentUploadImageList,
} from "@/state/slices/momentImages";
import { selectMomentImageList, store } from "@/state/store";
import { EnumPopUpModalCategory, handleModalVarDismissPop, handleModalVarPop } from "@/ui/popup/confirmPopup";
import { useSendOnce } from "@/ui/timing/sendOnce";

const selection = () => selectMomentImageList()(store.getState()).selectedImages;

/** A failure leaves the photo without an upload, also without an earlier one, which may show another square. */
async function upload({ node, croppedImage }: MomentGalleryImage) {
  if (!node) return;
  const originalUri = node.image.uri;
  const result = await uploadMomentImage(originalUri, croppedImage).catch((error) => trackErrorBase({ error }));
  store.dispatch(setMomentUploadImageList({ originalUri, ...(result ?? {}) }));
}

function askToGiveUp(leave: () => void) {
  playHaptic("impactLight");
  handleModalVarPop({
    ...GIVE_UP_POST_QUESTION,
    open: true,
    category: EnumPopUpModalCategory.ConfirmCancel,
    onClick() {
      handleModalVarDismissPop();
      leave();
    },
  });
}

/** The ways out of the post's gallery: on to the text, or back. */
export function useMomentImageGalleryHeader(postId?: string) {
  const navigation = useNavigation();
  const navigate = useTypeCastedNavigate();
  const logEvent = useLogEvent();

  /** What an edited post gets back when the gallery is left without a new choice. */
  const formerSelection = useRef<MomentGalleryImage[] | undefined>(selection());
  useEffect(() => {
    if (!postId) {
      // An edit that never came to its form has left its post behind.
      resetMomentRegistrationData();
      return resetMomentRegistrationData;
    }
    return () => {
      store.dispatch(clearMomentImageList());
      store.dispatch(clearMomentSelectedAlbum());
      if (formerSelection.current) store.dispatch(restoreMomentSelectedImage(formerSelection.current));
    };
  }, [postId]);

  const leave = useCallback(() => {
    if (navigation.canGoBack()) navigation.goBack();
    else navigate(EnumScreenNames.StackForMoment, { screen: EnumScreenNames.ScreenMoment, initial: true });
  }, [navigation, navigate]);

  // The gallery of an edited post lies over its form, which asks for both.
  useUnfinishedWork({ isOpen: true, shared: "post", askToLeave: postId ? undefined : askToGiveUp });

  const [goToNextPage, isUploading] = useSendOnce(async () => {
    logEvent({
      event_id: EnumBrazeEventIds.TapMomentUploadPhotoNext,
      screen: EnumAmplitudeReferral.MomentUploadPagePhoto,
    });
    await Promise.all(selection().map(upload));
    if (!navigation.isFocused()) return;
    formerSelection.current = undefined;
    // An edited post's text lies beneath the gallery already.
    const params = postId ? { postId } : {};
    navigation.dispatch(
      CommonActions.navigate(EnumScreenNames.ScreenMomentRegistration, params, { pop: Boolean(postId) }),
    );
  });

  return { goToPrevPage: leave, goToNextPage, isUploading };
}
