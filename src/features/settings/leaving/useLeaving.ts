import { useNavigation } from "@react-navigation/native";
import { useSetAtom } from "jotai";
import { trackErrorBase } from "@/api/graphql/errorReports";
import { takeBackAtSignOut } from "@/features/payment/settling/takeBackAtSignOut";
import { useDeviceTracking } from "@/features/session/device/useDeviceTracking";
import { logout, retire } from "@/features/session/endSession";
import { useGetUser } from "@/features/session/useGetUser";
import { useSignOut } from "@/features/session/useSignOut";
import { findObstacle } from "@/features/settings/leaving/obstacles";
import { hasOpenWork } from "@/navigation/unfinished/openWork";
import { useStartOver } from "@/navigation/useStartOver";
import { playHaptic } from "@/platform/haptics";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { CertificationAtom } from "@/state/person/certification";
import { loadingOff, loadingOn } from "@/state/person/session";
import { closePopup, EnumPopupCategory, openPopup } from "@/ui/popup/centrePopup";
import { EnumPopUpModalCategory, handleModalVarDismissPop, handleModalVarPop } from "@/ui/popup/confirmPopup";
import { explainRefusal } from "@/ui/popup/explainRefusal";
import { useSendOnce } from "@/ui/timing/sendOnce";

/** Signing out, and deleting the account. Both end on Home, with every tab back at its start. */
export function useLeaving() {
  const navigation = useNavigation();
  const { getUser } = useGetUser();
  const forgetPerson = useSignOut();
  const setCertificationStep = useSetAtom(CertificationAtom);
  const { onUserUpdateDeviceWithSignOut, onUserUpdateDeviceWithDeleteUser } = useDeviceTracking();

  const report = (error: unknown) => trackErrorBase({ error });
  const startOver = useStartOver();

  const [signOut] = useSendOnce(async () => {
    loadingOn();
    try {
      await takeBackAtSignOut();
      await onUserUpdateDeviceWithSignOut();
      const isSignedOut = await logout();
      setCertificationStep(1);
      if (isSignedOut) {
        forgetPerson().catch(report);
        startOver();
      }
      closePopup();
      // The answer, that nobody is signed in, ends the marketing pushes.
      getUser().catch(report);
    } catch (error) {
      report(error);
    } finally {
      loadingOff();
    }
  });

  /** The account is gone: nothing of it may stay, whichever step fails. */
  async function forgetAccount() {
    loadingOn();
    await logout();
    await retire();
    await forgetPerson().catch(report);
    setCertificationStep(1);
    VeskStorage.delete(VeskStorageIds.CompletedSignUp);
    startOver();
    loadingOff();
  }

  function deleteAccount() {
    handleModalVarDismissPop();
    onUserUpdateDeviceWithDeleteUser(forgetAccount, () =>
      explainRefusal("진행중인 거래가 있습니다.", "진행중인 거래의 정산이 완료된 후\n다시 시도해주세요."),
    ).catch(report);
  }

  function askToSignOut() {
    openPopup({
      open: true,
      category: EnumPopupCategory.Cancel,
      title: "로그아웃 하시겠어요?",
      ...(hasOpenWork() && { subTitle: "작성 중이던 내용이 삭제됩니다." }),
      okText: "확인",
      action: signOut,
    });
  }

  const [askToDeleteAccount] = useSendOnce(async () => {
    playHaptic("impactHeavy");
    const obstacle = await findObstacle();
    if (!navigation.isFocused()) return;
    if (obstacle) return explainRefusal(obstacle.title, obstacle.subtitle);
    handleModalVarPop({
      open: true,
      category: EnumPopUpModalCategory.ConfirmCancel,
      title: "정말로 탈퇴하시겠어요?",
      subtitle: "탈퇴 시 모든 데이터가 삭제되며\n 복구할 수 없습니다.",
      cancelButtonText: "취소",
      confirmButtonText: "확인",
      onClick: deleteAccount,
    });
  });

  return { askToSignOut, askToDeleteAccount };
}
