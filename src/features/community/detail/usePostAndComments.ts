import { useReactiveVar } from "@apollo/client/react";
import { useFocusEffect, useNavigation } from "@react-navigation/native";
import { useCallback, useEffect, useRef, useState } from "react";
import {
  GET_MOMENT_POST_AND_COMMENTS_DATA,
  type MomentPostDetail,
  type PostAndComments,
} from "@/api/graphql/documents/posts";
import { trackErrorBase } from "@/api/graphql/errorReports";
import { readServerError } from "@/api/serverError";
import { refreshPostAndComments } from "@/features/community/comments/commentState";
import { queryCommunity } from "@/features/community/service/requests";
import {
  announcePostGone,
  momentUpdateAction,
  momentUpdateItemInfoVar,
  type PostChange,
} from "@/features/community/sync/postUpdates";
import { deviceInfo } from "@/state/shell/device";
import { handleOpenToastMessage } from "@/ui/popup/toast";
import { useStableCallback } from "@/ui/timing/useStableCallback";

const NOT_ACCESSIBLE = "This post is not accessible.";

/** Loads a post whenever its page comes to the front or is asked to, and tells the lists what it finds. */
export function usePostAndComments(postId: string) {
  const navigation = useNavigation();
  const [{ answer, isLoading }, setState] = useState<{ answer?: PostAndComments; isLoading: boolean }>({
    isLoading: true,
  });
  const latestLoad = useRef(0);

  const show = useStableCallback((loaded: PostAndComments) => {
    const post = loaded.getPost;
    // Later loads leave the like alone: one that was just given may not have reached the server.
    const actionParam = answer ? commentsOf(post) : { ...commentsOf(post), ...likesOf(post) };
    momentUpdateItemInfoVar({ targetId: post.id, action: momentUpdateAction.DETAIL, actionParam });
    setState({ answer: loaded, isLoading: false });
  });

  const fail = useStableCallback((error: unknown) => {
    trackErrorBase({ error });
    setState({ answer, isLoading: false });
    if (readServerError(error).message !== NOT_ACCESSIBLE) return;
    announcePostGone(postId);
    // A covered page finds out again when it comes to the front.
    if (!navigation.isFocused()) return;
    handleOpenToastMessage("접근할 수 없는 글 입니다.");
    if (navigation.canGoBack()) navigation.goBack();
  });

  const load = useCallback(() => {
    const thisLoad = ++latestLoad.current;
    setState((before) => ({ ...before, isLoading: !before.answer }));
    queryCommunity(GET_MOMENT_POST_AND_COMMENTS_DATA, {
      getPostArgs: { postId, deviceId: deviceInfo().value?.uniqueId },
      listCommentsArgs: { targetId: postId },
    }).then(
      (loaded) => thisLoad === latestLoad.current && loaded && show(loaded),
      (error: unknown) => thisLoad === latestLoad.current && fail(error),
    );
  }, [postId, show, fail]);

  useFocusEffect(load);

  const isRefreshAsked = useReactiveVar(refreshPostAndComments);
  useEffect(() => {
    if (!isRefreshAsked) return;
    // Lowered at once, so that a change during this load asks for another.
    refreshPostAndComments(false);
    load();
  }, [isRefreshAsked, load]);

  return { answer, isLoading, load };
}

function commentsOf({ commentCount, representComment }: MomentPostDetail): PostChange {
  return { commentCount, representComment: representComment ?? { id: "", content: "" } };
}

function likesOf({ reactionCount, isReactioned }: MomentPostDetail): PostChange {
  return { reactionCount, isReactioned };
}
