import type { graphql } from "../pc";
type Input<Name extends string> = ReturnType<typeof graphql.scalar<Name>>;
export interface Fields {
  userSearchPosts: { searchPostsArgs: Input<"PcSearchPostsArgs"> };
  userListPosts: { userListPostArgs: Input<"PcUserListPostArgs"> };
  getPost: { getPostArgs: Input<"PcGetPostArgs"> };
  listMainComments: { listCommentsArgs: Input<"PcListCommentsArgs"> };
  getBuyerReviewPost: { userListPostArgs: Input<"PcCheckUserPostBuyerReviewArgs"> };
  userGetLevel: {  };
  checkAvailableReportOrBan: {  };
  listDesignerPostGroup: { designerPostGroupArgs: Input<"PcListDesignerPostGroupArgs"> };
  listCategoryPostGroups: {  };
  listAllLineups: {  };
  checkAvailableUpsertPostAndComment: {  };
  upsertPost: { upsertPostArgs: Input<"PcUpsertPostArgs"> };
  deletePost: { deletePostArgs: Input<"PcDeletePostArgs"> };
  createPostComment: { createPostCommentArgs: Input<"PcCreatePostCommentArgs"> };
  createSubComment: { createSubCommentArgs: Input<"PcCreateSubCommentArgs"> };
  updateComment: { updateCommentArgs: Input<"PcUpdateCommentArgs"> };
  deleteComment: { deleteCommentArgs: Input<"PcDeleteCommentArgs"> };
  doReaction: { reactionArgs: Input<"PcReactionArgs"> };
  unDoReaction: { reactionArgs: Input<"PcReactionArgs"> };
  banPost: { userBlameArgs: Input<"PcUserBlameArgs"> };
  banComment: { userBlameArgs: Input<"PcUserBlameArgs"> };
  reportPost: { userBlameArgs: Input<"PcUserBlameArgs"> };
  reportComment: { userBlameArgs: Input<"PcUserBlameArgs"> };
}
