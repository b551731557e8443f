import { EnumBrazeEventIds } from "@/analytics/events";
import {
  BAN_MOMENT_COMMENT,
  BAN_MOMENT_POST,
  DELETE_MOMENT_COMMENT,
  DELETE_MOMENT_POST,
  REPORT_MOMENT_COMMNET,
  REPORT_MOMENT_POST,
} from "@/api/graphql/documents/posts";
import { mutateCommunity } from "@/features/community/service/requests";
import { showMessagePopup } from "@/ui/overlay/popup/showMessagePopup";

export const EnumMomentDetailModalActionType = {
  ReportPost: "reportPost",
  ReportComment: "reportComment",
  BanPost: "banPost",
  BanComment: "banComment",
  DeletePost: "deletePost",
  DeletePurchaseReviewPost: "deletePurchaseReviewPost",
  DeleteComment: "deleteComment",
} as const;
export type EnumMomentDetailModalActionType =
  (typeof EnumMomentDetailModalActionType)[keyof typeof EnumMomentDetailModalActionType];

export interface ConfirmedAction {
  title: string;
  subTitle?: string;
  /** If present, the popup also asks for a reason. */
  text?: string;
  confirmText?: string;
  event?: EnumBrazeEventIds;
  /** Resolves to a truthy value if the server has done it. */
  send: (targetId: string, reason: string) => Promise<unknown>;
  toast: string;
  toastAfterMs?: number;
  effect?: "refreshComments" | "removePost";
}

const toBlameVariables = (targetId: string, content: string) => ({
  userBlameArgs: { targetId, ...(content && { content }) },
});

const reportOrBanPopup = {
  title: "신고 및 차단 하시겠어요?",
  subTitle: "신고/차단을 하시면 운영자가 검토한 뒤 블라인드 여부를 결정합니다.",
  text: "블라인드 처리되면 신고된 게시글 및 댓글은\n더 이상 노출되지 않습니다.",
  toastAfterMs: 700,
};
const reportPopup = { ...reportOrBanPopup, toast: "신고가 완료되었습니다." };
const banPopup = { ...reportOrBanPopup, toast: "차단이 완료되었습니다." };

const deletePostAction = {
  event: EnumBrazeEventIds.TapMomentPostDeleteConfirm,
  send: async (postId: string) =>
    (await mutateCommunity(DELETE_MOMENT_POST, { deletePostArgs: { postId } }))?.deletePost,
  effect: "removePost",
} as const;

export const confirmedActions: Record<EnumMomentDetailModalActionType, ConfirmedAction> = {
  reportPost: {
    ...reportPopup,
    event: EnumBrazeEventIds.TapMomentPostReportConfirm,
    send: async (id, reason) => (await mutateCommunity(REPORT_MOMENT_POST, toBlameVariables(id, reason)))?.reportPost,
  },
  reportComment: {
    ...reportPopup,
    send: async (id, reason) =>
      (await mutateCommunity(REPORT_MOMENT_COMMNET, toBlameVariables(id, reason)))?.reportComment,
    effect: "refreshComments",
  },
  banPost: {
    ...banPopup,
    event: EnumBrazeEventIds.TapMomentPostReportConfirm,
    send: async (id, reason) => (await mutateCommunity(BAN_MOMENT_POST, toBlameVariables(id, reason)))?.banPost,
  },
  banComment: {
    ...banPopup,
    send: async (id, reason) => (await mutateCommunity(BAN_MOMENT_COMMENT, toBlameVariables(id, reason)))?.banComment,
    effect: "refreshComments",
  },
  deletePost: {
    ...deletePostAction,
    title: "삭제하시겠어요?",
    subTitle: "삭제된 게시글은 복구가 불가능합니다. 게시글을 삭제하시겠습니까?",
    toast: "글이 삭제되었습니다.",
  },
  deletePurchaseReviewPost: {
    ...deletePostAction,
    title: "삭제하시겠습니까?",
    subTitle: "삭제 시 다시 작성하실 수 없습니다.\n정말 삭제하시겠습니까?",
    confirmText: "삭제",
    toast: "리뷰가 삭제되었습니다.",
  },
  deleteComment: {
    title: "삭제하시겠어요?",
    send: async (commentId) =>
      (await mutateCommunity(DELETE_MOMENT_COMMENT, { deleteCommentArgs: { commentId } }))?.deleteComment,
    toast: "댓글이 삭제되었습니다.",
    effect: "refreshComments",
  },
};

export function explainReviewTooNew() {
  showMessagePopup("지금은 삭제하실 수 없습니다.", "작성일 7일 이후부터 리뷰 삭제가 가능합니다.");
}
