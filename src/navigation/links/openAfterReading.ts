import { isRefusal } from "@/api/outcome";
import { needsSignIn } from "@/api/sessionRefusal";
import type { LinkFollower } from "@/navigation/links/linkFollower";
import { askToSignIn } from "@/navigation/whenSignedIn";
import { isSignedIn } from "@/state/user/session";
import { ask } from "@/ui/overlay/popup/ask";
import { CHECK_NETWORK } from "@/ui/overlay/popup/showMessagePopup";
import { handleOpenToastMessage } from "@/ui/overlay/toast/toast";

const failure = { title: "화면을 열지 못했습니다.", text: CHECK_NETWORK, yes: "다시 시도", no: "닫기" };

/**
 * Opens something of the user that must be read from the server first. Visitors, and users whose session has ended, sign
 * in before it opens. If the server does not answer, the user can try again. Does not wait for that decision, because the
 * sign-in sheet stays open until the promise resolves.
 */
export async function openAfterReading(open: () => Promise<unknown>, app: Pick<LinkFollower, "watchScreen">) {
  const openAgain = () => openAfterReading(open, app);
  if (!isSignedIn()) return askToSignIn(openAgain);
  const offerRetry = async () => {
    if (await ask(failure)) await openAgain();
  };
  const isStillInFront = app.watchScreen();
  try {
    await open();
  } catch (error) {
    if (needsSignIn(error)) askToSignIn(openAgain);
    else if (isStillInFront()) void offerRetry();
  }
}

/** Resolves to undefined if the server refuses the request, for example because the order belongs to other users. */
export async function unlessRefused<Answer>(request: Promise<Answer>): Promise<Answer | undefined> {
  try {
    return await request;
  } catch (error) {
    if (isRefusal(error)) return undefined;
    throw error;
  }
}

/** Shown for an order or a chat that the server does not give to this user. */
export const explainOtherAccount = () =>
  handleOpenToastMessage("이 계정에서는 볼 수 없습니다. 다른 계정으로 로그인했는지 확인해 주세요.");
