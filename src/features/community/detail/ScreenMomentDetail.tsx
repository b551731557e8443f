import { BtnHeaderOptionBlack } from "@/assets/icons/header";
import { MomentDetailItem } from "@/features/community/detail/MomentDetailItem";
import { MomentDetailLoading } from "@/features/community/detail/MomentDetailLoading";
import { usePostAndComments } from "@/features/community/detail/usePostAndComments";
import { PostOptions } from "@/features/community/options/PostOptions";
import { usePostOptions } from "@/features/community/options/usePostOptions";
import { useLatestMomentListHooks } from "@/features/community/sync/useLatestMomentListHooks";
import type { MomentDetailParams } from "@/routes/screenParams";
import { useRouteParam } from "@/routes/useRouteParam";
import { FailureNotice } from "@/ui/failure/FailureNotice";
import { HeaderCommon } from "@/ui/header/HeaderCommon";
import { VeskRootView } from "@/ui/layout/VeskRootView";
import { KeyboardStickyView } from "@/ui/overlay/layer/KeyboardStickyView";

export function ScreenMomentDetail() {
  const params = useRouteParam("ScreenMomentDetail");
  // The key resets the state, because a link can change the post of an open screen.
  return <MomentDetail key={params.postId} {...params} />;
}

function MomentDetail({ postId, goToComment, commentId, registered }: MomentDetailParams) {
  const { data, isLoading, load } = usePostAndComments(postId);
  const options = usePostOptions(data?.getPost);
  const { goBack, gotoLatestMomentList } = useLatestMomentListHooks();

  return (
    <VeskRootView>
      <KeyboardStickyView>
        <HeaderCommon
          borderNone
          leftAction={registered ? gotoLatestMomentList : goBack}
          rightIcon={options.canManage && <BtnHeaderOptionBlack width={40} height={24} />}
          rightLabel="게시글 옵션"
          rightAction={options.openForPost}
        />
        {isLoading && <MomentDetailLoading />}
        {!isLoading && !data && <FailureNotice message="스타일을 불러오지 못했습니다." onRetry={load} />}
        {data && (
          <MomentDetailItem
            data={data}
            goToComment={goToComment}
            commentId={commentId}
            onCommentOptions={options.openForComment}
          />
        )}
      </KeyboardStickyView>
      {data && <PostOptions post={data.getPost} {...options.sheet} />}
    </VeskRootView>
  );
}
