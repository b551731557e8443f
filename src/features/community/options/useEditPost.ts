import { useNavigation } from "@react-navigation/native";
import graphqlClient from "@/api/graphql/client";
import type { MomentPostDetail } from "@/api/graphql/documents/posts";
import { BUYER_GET_ACTIVE_PURCHASE_FOR_VIRTUALBANK } from "@/api/graphql/documents/purchase";
import { EnumScreenNames } from "@/config/screenNames";
import { resumeWork } from "@/navigation/unfinished/openWork";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { updateUploadImageForEditMomentPost } from "@/state/slices/momentImages";
import { useAppDispatch } from "@/state/store";
import { PcPdMomentRegistrationItemModels, type WornItemGroup } from "@/state/writing/postDraft";
import { handleClearMomentImageVar, handleUpdateMomentServerSelectedImages } from "@/state/writing/reviewImages";
import { updateItemFeildReviewPostVar } from "@/state/writing/reviewPost";
import { useWatchScreen } from "@/ui/overlay/layer/useWatchScreen";
import { showRequestFailedToast } from "@/ui/overlay/toast/toast";

/** Returns a function that copies a post into the form's state and opens the form. */
export function useEditPost() {
  const dispatch = useAppDispatch();
  const navigate = useTypeCastedNavigate();
  const navigation = useNavigation();
  const watchScreen = useWatchScreen();

  function fillForm(post: MomentPostDetail) {
    const { images } = post;
    handleClearMomentImageVar();
    for (const { id, url } of images) handleUpdateMomentServerSelectedImages({ serverURI: url, serverImageId: id });
    dispatch(updateUploadImageForEditMomentPost(images.map(({ id, url }) => ({ url, originalUri: "", imageId: id }))));
    PcPdMomentRegistrationItemModels(toWornItemGroups(post));
  }

  function openPostForm(post: MomentPostDetail) {
    fillForm(post);
    const params = { postId: post.id, content: post.content ?? "" };
    const screen = EnumScreenNames.ScreenMomentRegistration;
    const stackRoutes: readonly string[] = navigation.getState()?.routeNames ?? [];
    // A post that was opened from an item's page is in a stack without the form.
    if (stackRoutes.includes(screen)) navigate(screen, params);
    else navigate(EnumScreenNames.StackForMoment, { screen, params });
  }

  async function openReviewForm(post: MomentPostDetail) {
    const isStillInFront = watchScreen();
    const item = post.itemId && (await fetchPurchasedItem(post.itemId));
    if (!isStillInFront()) return;
    if (!item) return showRequestFailedToast();
    fillForm(post);
    updateItemFeildReviewPostVar({
      item,
      itemModels: toWornItemGroups(post),
      content: post.content ?? "",
      postId: post.id,
    });
    navigate(EnumScreenNames.ScreenReviewForm, { mode: "modify" });
  }

  return async (post: MomentPostDetail) => {
    if (resumeWork("post", navigation)) return;
    if (post.type === "BUYER_ITEM_REVIEW") await openReviewForm(post);
    else openPostForm(post);
  };
}

function toWornItemGroups({ itemModels }: MomentPostDetail): WornItemGroup[] {
  return (itemModels ?? []).map((group) => ({
    ...group,
    designersAndLineups: group.designersAndLineups.map((worn) => ({ ...worn, lineupName: worn.lineupName ?? "" })),
  }));
}

async function fetchPurchasedItem(itemId: string) {
  const answer = await graphqlClient
    .query({ query: BUYER_GET_ACTIVE_PURCHASE_FOR_VIRTUALBANK, variables: { itemId }, fetchPolicy: "network-only" })
    .catch(() => undefined);
  return answer?.data?.buyerGetActivePurchase?.item;
}
