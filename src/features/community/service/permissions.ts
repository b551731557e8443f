import {
  CHECK_AVAILABLE_REPORT_OR_BAN,
  CHECK_AVAILABLE_UPSERT_POST_AND_COMMENT,
  GET_MOMENT_USER_LEVEL,
} from "@/api/graphql/documents/posts";
import { mutateCommunity, queryCommunity } from "@/features/community/service/requests";
import { momentUserLevel } from "@/state/messages/community";
import { userVar, watchPerson } from "@/state/person/session";
import { toastFailure } from "@/ui/popup/explainFailure";
import { handleOpenToastMessage } from "@/ui/popup/toast";

/** Whether somebody is signed in. A visitor is told that it takes that. */
export function requireSignIn(): boolean {
  if (!userVar()) handleOpenToastMessage("로그인이 필요한 기능입니다.");
  return Boolean(userVar());
}

/** Whether the person may write; whoever may not is told why. Undefined when the service did not say. */
async function checkAvailableUpsertPostAndComment(): Promise<boolean | undefined> {
  const answer = await mutateCommunity(CHECK_AVAILABLE_UPSERT_POST_AND_COMMENT, {}).catch((error) => {
    toastFailure(error);
  });
  const mayWrite = answer?.checkAvailableUpsertPostAndComment ?? undefined;
  if (mayWrite === false) {
    handleOpenToastMessage("현재 다른 사용자로부터 스타일 활동 5회 이상 신고되어 글을 작성하실 수 없습니다.");
  }
  return mayWrite;
}

const writeCheck = { checkAvailableUpsertPostAndComment };

export function useMomentCheckAvailableUpsertPostAndComment() {
  return writeCheck;
}

/** Whether the person may still report or block today. Undefined when the service did not say. */
async function checkAvailableReportOrBan(): Promise<boolean | undefined> {
  const answer = await queryCommunity(CHECK_AVAILABLE_REPORT_OR_BAN, {}).catch((error) => {
    toastFailure(error);
  });
  return answer?.checkAvailableReportOrBan ?? undefined;
}

const reportCheck = { checkAvailableReportOrBan };

export function useMomentDetailReport() {
  return reportCheck;
}

export async function loadMomentUserLevel() {
  const isStillHere = watchPerson();
  const answer = await queryCommunity(GET_MOMENT_USER_LEVEL, {}).catch(() => undefined);
  if (isStillHere()) momentUserLevel(answer?.userGetLevel ?? null);
}
