import { useReactiveVar } from "@apollo/client/react";
import { StackActions, useNavigation } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumScreenNames } from "@/config/screenNames";
import { publishPost } from "@/features/community/service/publishPost";
import { hasContent } from "@/features/postWriting/pieces/ContentField";
import { resetMomentRegistrationData } from "@/features/postWriting/resetWriting";
import { reviewArgsOf } from "@/features/reviews/form/reviewedItem";
import { useCloseScreen } from "@/navigation/unfinished/useCloseScreen";
import { useQuestionBeforeLeaving } from "@/navigation/unfinished/useUnfinishedWork";
import { momentImageVar } from "@/state/writing/reviewImages";
import { initializeReviewPostVar, reviewPostVar } from "@/state/writing/reviewPost";
import { useSendOnce } from "@/ui/timing/sendOnce";

export function useScreenReviewForm() {
  const navigation = useNavigation();
  const logEvent = useLogEvent();
  const [{ item, postId, content: initialContent = "" }] = useState(() => reviewPostVar());
  const [content, setContent] = useState(initialContent);
  const { selectedImages } = useReactiveVar(momentImageVar);
  const imageIds = selectedImages.flatMap(({ serverUploadImage }) => serverUploadImage?.serverImageId ?? []);

  const close = useCloseScreen();
  const { question, finish } = useQuestionBeforeLeaving({ isOpen: true, shared: "post" });

  const productName = item?.product?.name;
  useEffect(() => {
    if (productName) logEvent({ event_id: EnumBrazeEventIds.ViewWriteReviewPage, product_name: productName });
  }, [productName, logEvent]);

  useEffect(
    () => () => {
      initializeReviewPostVar();
      resetMomentRegistrationData();
    },
    [],
  );

  const [save, isSaving] = useSendOnce(async () => {
    if (!item) return;
    logEvent({ event_id: postId ? EnumBrazeEventIds.TapEditReviewComplete : EnumBrazeEventIds.TapWriteReviewComplete });
    const id = await publishPost({ ...reviewArgsOf(item), content, imageIds, postId });
    if (!id) return;
    finish();
    if (!navigation.isFocused()) close();
    else if (postId) navigation.goBack();
    else
      navigation.dispatch(StackActions.replace(EnumScreenNames.ScreenMomentDetail, { postId: id, goToComment: false }));
  });

  const isActive = imageIds.length > 0 && hasContent(content) && !isSaving;
  return { item, postId, content, setContent, isActive, question, save };
}
