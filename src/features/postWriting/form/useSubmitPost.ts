import { CommonActions, useNavigation } from "@react-navigation/native";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import { EnumScreenNames } from "@/config/screenNames";
import { NeedMainBrandScroll } from "@/features/community/filter/brand/useMomentFilterBrand";
import { resetPostSearchFilter } from "@/features/community/filter/postSearchFilter";
import { publishPost } from "@/features/community/service/publishPost";
import { useLatestMomentListHooks } from "@/features/community/sync/useLatestMomentListHooks";
import { upsertPostArgsOf } from "@/features/postWriting/form/upsertPostArgs";
import { resetMomentRegistrationData } from "@/features/postWriting/resetWriting";
import { finishWork } from "@/navigation/unfinished/openWork";
import { useCloseScreen } from "@/navigation/unfinished/useCloseScreen";
import { hideKeyboard } from "@/platform/keyboard";
import { linkNavigator } from "@/routes/linkNavigator";
import { needMyPostsRefresh, needPostsRefresh } from "@/state/messages/community";
import { selectMomentImageList, store } from "@/state/store";
import { MomentRegistrationContent, PcPdMomentRegistrationItemModels } from "@/state/writing/postDraft";
import { handleClearMomentSelectedAlbum } from "@/state/writing/reviewImages";
import { handleOpenToastMessage } from "@/ui/overlay/toast/toast";
import { useSendOnce } from "@/ui/timing/sendOnce";

const { ScreenMoment, ScreenMy, ScreenMomentDetail } = EnumScreenNames;

const readForm = () => ({
  content: MomentRegistrationContent(),
  images: selectMomentImageList()(store.getState()).selectedImages,
  worn: PcPdMomentRegistrationItemModels(),
});

/** Publishes the post and opens it. Keeps everything that the user has written after a failure. */
export function useSubmitPost(postId?: string) {
  const navigation = useNavigation();
  const logEvent = useLogEvent();
  // A new post has two screens to close: the text and the gallery below it.
  const closeForm = useCloseScreen(postId ? 0 : 1);
  const { getLatestMomentListName, gotoLatestMomentList } = useLatestMomentListHooks();

  function refreshList(name?: string) {
    if (name === ScreenMy) needMyPostsRefresh(true);
    if (name !== ScreenMoment) return;
    resetPostSearchFilter();
    NeedMainBrandScroll(true);
    needPostsRefresh(true);
  }

  function showNewPost(id: string) {
    gotoLatestMomentList();
    linkNavigator(navigation).push(ScreenMomentDetail, { postId: id, goToComment: false, registered: true });
  }

  /** Replaces this screen, and the old version of the post below it. */
  function showChangedPost(id: string) {
    // If this is the stack's only screen, the post below belongs to another stack and refreshes itself.
    if (navigation.getState()?.index === 0) return navigation.goBack();
    navigation.dispatch((state) => {
      const kept = state.routes.slice(0, state.routes.at(-2)?.name === ScreenMomentDetail ? -2 : -1);
      const routes = [...kept, { name: ScreenMomentDetail, params: { postId: id, goToComment: false } }];
      return CommonActions.reset({
        index: kept.length,
        routes: routes.map((route) => ({ ...route, state: undefined })),
      });
    });
  }

  return useSendOnce(async () => {
    logEvent({
      event_id: EnumBrazeEventIds.TapMomentUploadTextSubmit,
      screen: EnumAmplitudeReferral.MomentUploadPageText,
    });
    hideKeyboard();
    const written = readForm();
    const upsertPostArgs = upsertPostArgsOf({ postId, ...written });
    if (!upsertPostArgs) return handleOpenToastMessage("업로드에 실패한 사진을 삭제하거나 다시 등록해주세요.");

    const listName = getLatestMomentListName();
    const id = await publishPost(upsertPostArgs);
    if (!id) return;
    if (!postId) refreshList(listName);
    // The user, or the next one after a sign-out, may be writing another post by now, with other photos. The text is not
    // compared, because phones correct its last word when the keyboard closes.
    if (readForm().images !== written.images) return;

    resetMomentRegistrationData();
    handleClearMomentSelectedAlbum();
    finishWork({ shared: "post" });
    if (!navigation.isFocused()) closeForm();
    else if (postId) showChangedPost(id);
    else showNewPost(id);
  });
}
