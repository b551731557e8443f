import { useSetAtom } from "jotai";
import { trackErrorBase } from "@/api/graphql/errorReports";
import { cancelPaymentsAtSignOut } from "@/features/payment/openPayments/cancelPaymentsAtSignOut";
import { hasUnsavedWork } from "@/features/selling/saving/draftSession";
import { useDeviceTracking } from "@/features/session/device/useDeviceTracking";
import { logout, retire } from "@/features/session/endSession";
import { useGetUser } from "@/features/session/useGetUser";
import { useSignOut } from "@/features/session/useSignOut";
import { findDeletionBlocker } from "@/features/settings/accountExit/findDeletionBlocker";
import { useResetToHome } from "@/navigation/useResetToHome";
import { playHaptic } from "@/platform/haptics";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { CertificationAtom } from "@/state/user/certification";
import { loadingOff, loadingOn } from "@/state/user/session";
import { useWatchScreen } from "@/ui/overlay/layer/useWatchScreen";
import { EnumSheetViewCategory, popFromModalStack } from "@/ui/overlay/modalStack/modalStack";
import { ask } from "@/ui/overlay/popup/ask";
import { type ClosePopup, EnumPopupCategory, openPopup } from "@/ui/overlay/popup/centerPopup";
import { showMessagePopup } from "@/ui/overlay/popup/showMessagePopup";
import { useSendOnce } from "@/ui/timing/sendOnce";

/** Sign-out and account deletion. Both reset all tabs and open Home. */
export function useAccountExit() {
  const watchScreen = useWatchScreen();
  const { getUser } = useGetUser();
  const clearUserData = useSignOut();
  const setCertificationStep = useSetAtom(CertificationAtom);
  const { onUserUpdateDeviceWithSignOut, onUserUpdateDeviceWithDeleteUser } = useDeviceTracking();

  const report = (error: unknown) => trackErrorBase({ error });
  const resetToHome = useResetToHome();

  const [signOut] = useSendOnce(async (closeQuestion: ClosePopup) => {
    loadingOn();
    try {
      await cancelPaymentsAtSignOut();
      await onUserUpdateDeviceWithSignOut();
      const isSignedOut = await logout();
      setCertificationStep(1);
      if (isSignedOut) {
        clearUserData().catch(report);
        resetToHome();
      }
      closeQuestion();
      // This returns no user, which turns off marketing pushes.
      getUser().catch(report);
    } catch (error) {
      report(error);
    } finally {
      loadingOff();
    }
  });

  /** Removes all data of the deleted account, even if one of the steps fails. */
  async function clearAccountData() {
    await logout();
    await retire();
    await clearUserData().catch(report);
    setCertificationStep(1);
    VeskStorage.delete(VeskStorageIds.CompletedSignUp);
    // Requests that the server refused after the deletion have opened the sign-in.
    popFromModalStack(EnumSheetViewCategory.Login);
    resetToHome();
  }

  async function deleteAccount() {
    loadingOn();
    await onUserUpdateDeviceWithDeleteUser(clearAccountData, () =>
      showMessagePopup("진행중인 거래가 있습니다.", "진행중인 거래의 정산이 완료된 후\n다시 시도해주세요."),
    ).catch(report);
    loadingOff();
  }

  function askToSignOut() {
    openPopup({
      open: true,
      category: EnumPopupCategory.Cancel,
      title: "로그아웃 하시겠어요?",
      ...(hasUnsavedWork() && { subTitle: "작성 중이던 내용이 삭제됩니다." }),
      okText: "확인",
      action: signOut,
    });
  }

  const [askToDeleteAccount] = useSendOnce(async () => {
    playHaptic("impactHeavy");
    const isStillInFront = watchScreen();
    const blocker = await findDeletionBlocker();
    if (!isStillInFront()) return;
    if (blocker) return showMessagePopup(blocker.title, blocker.subtitle);
    const question = {
      title: "정말로 탈퇴하시겠어요?",
      text: "탈퇴 시 모든 데이터가 삭제되며\n 복구할 수 없습니다.",
    };
    if (await ask(question, "confirm")) await deleteAccount();
  });

  return { askToSignOut, askToDeleteAccount };
}
