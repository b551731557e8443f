import { CommonActions, useNavigation } from "@react-navigation/native";
import { useCallback, useEffect, useRef } from "react";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import { trackErrorBase } from "@/api/graphql/errorReports";
import { EnumScreenNames } from "@/config/screenNames";
import { resetMomentRegistrationData } from "@/features/postWriting/resetWriting";
import { nameSelectedPhoto, uploadMomentImage } from "@/features/postWriting/uploadMomentImage";
import { DISCARD_POST_QUESTION } from "@/navigation/back/handleBackKey";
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
import { useWatchScreen } from "@/ui/overlay/layer/useWatchScreen";
import { ask } from "@/ui/overlay/popup/ask";
import { useSendOnce } from "@/ui/timing/sendOnce";

const selection = () => selectMomentImageList()(store.getState()).selectedImages;

/**
 * Uploads a photo, and again if it was still being moved when the upload started. A failed upload also removes the
 * photo's earlier upload, because that may show a different crop.
 */
async function upload({ node, croppedImage }: MomentGalleryImage, name: string): Promise<void> {
  if (!node) return;
  const originalUri = node.image.uri;
  const result = await uploadMomentImage(originalUri, croppedImage, name).catch((error) => trackErrorBase({ error }));
  const current = selection().find((image) => image.node?.image.uri === originalUri);
  if (current && current.croppedImage !== croppedImage) return upload(current, name);
  store.dispatch(setMomentUploadImageList({ originalUri, ...(result ?? {}) }));
}

async function askToDiscard(leave: () => void) {
  playHaptic("impactLight");
  if (await ask(DISCARD_POST_QUESTION, "confirm")) leave();
}

/** The gallery's navigation: forward to the text, or back. */
export function useMomentImageGalleryHeader(postId?: string) {
  const navigation = useNavigation();
  const navigate = useTypeCastedNavigate();
  const watchScreen = useWatchScreen();
  const logEvent = useLogEvent();

  /** The selection to restore if the user leaves an edited post's gallery without continuing. */
  const previousSelection = useRef<MomentGalleryImage[] | undefined>(selection());
  useEffect(() => {
    if (!postId) {
      // Clear the data of an edited post whose form was never opened.
      resetMomentRegistrationData();
      return resetMomentRegistrationData;
    }
    return () => {
      store.dispatch(clearMomentImageList());
      store.dispatch(clearMomentSelectedAlbum());
      if (previousSelection.current) store.dispatch(restoreMomentSelectedImage(previousSelection.current));
    };
  }, [postId]);

  const leave = useCallback(() => {
    if (navigation.canGoBack()) navigation.goBack();
    else navigate(EnumScreenNames.StackForMoment, { screen: EnumScreenNames.ScreenMoment, initial: true });
  }, [navigation, navigate]);

  // An edited post's gallery does not ask, because the form below it does.
  useUnfinishedWork({ isOpen: true, shared: "post", askToLeave: postId ? undefined : askToDiscard });

  const [goToNextPage, isUploading] = useSendOnce(async () => {
    logEvent({
      event_id: EnumBrazeEventIds.TapMomentUploadPhotoNext,
      screen: EnumAmplitudeReferral.MomentUploadPagePhoto,
    });
    const isStillInFront = watchScreen();
    await Promise.all(selection().map((image, index, all) => upload(image, nameSelectedPhoto(index, all.length))));
    if (!isStillInFront()) return;
    previousSelection.current = undefined;
    // For an edited post, go back to its form below the gallery.
    const params = postId ? { postId } : {};
    navigation.dispatch(
      CommonActions.navigate(EnumScreenNames.ScreenMomentRegistration, params, { pop: Boolean(postId) }),
    );
  });

  return { goToPrevPage: leave, goToNextPage, isUploading };
}
