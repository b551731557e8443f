import { useNavigation } from "@react-navigation/native";
import { useAtomValue } from "jotai";
import { useEffect, useRef, useState } from "react";
import { delToken } from "@/features/session/endSession";
import { emptySignUpData, type SignUpStep } from "@/features/signUp/signUpData";
import { useWelcomePopup } from "@/features/signUp/useWelcomePopup";
import { useAndroidBackHandler } from "@/navigation/back/useAndroidBackHandler";
import { useUnfinishedWork } from "@/navigation/unfinished/useUnfinishedWork";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import {
  serverlessSignUpDesignerListAtom,
  useGetServerlessSignUpDesignerList,
} from "@/state/remoteSwitches/signUpDesigners";
import { userVar } from "@/state/user/session";

const WELCOME_AFTER_COMPLETING_MS = 200;
const WELCOME_AFTER_LEAVING_MS = 1000;

const blockBackKey = () => true;

export function useScreenSignUpFront() {
  const navigation = useNavigation();
  const [signUpData, setSignUpData] = useState(emptySignUpData);
  const [step, setStep] = useState<SignUpStep>("agreement");
  const [isVisible, setIsVisible] = useState(false);
  const { signUpDesignerList = [] } = useAtomValue(serverlessSignUpDesignerListAtom);
  const closeAndWelcome = useCloseAndWelcome();
  useGetServerlessSignUpDesignerList();
  useUnfinishedWork({ isOpen: true });
  useAndroidBackHandler(blockBackKey);
  useEffect(removeUnfinishedSignInOnClose, []);

  const backFrom: Record<SignUpStep, () => void> = {
    agreement: () => navigation.canGoBack() && navigation.goBack(),
    certification: () => setStep("agreement"),
    brand: () => setIsVisible(true),
    info() {
      setSignUpData((data) => ({ ...data, additionalInfo: emptySignUpData.additionalInfo }));
      setStep("brand");
    },
    infoSkipBrand: () => setIsVisible(true),
  };

  function exitSignUpScreen() {
    setIsVisible(false);
    closeAndWelcome(WELCOME_AFTER_LEAVING_MS);
  }

  return {
    step,
    setStep,
    data: { signUpData, setSignUpData },
    brandLogoList: signUpDesignerList,
    leavePopup: { isVisible, onClose: () => setIsVisible(false), onPress: exitSignUpScreen },
    stepBack: backFrom[step],
    complete: () => closeAndWelcome(WELCOME_AFTER_COMPLETING_MS),
  };
}

/** Closes the sign-up screen, then opens the welcome popup above the screen that is in front. */
function useCloseAndWelcome() {
  const navigation = useNavigation();
  const openPopup = useWelcomePopup();
  const isClosed = useRef(false);

  return (delayMs: number) => {
    if (isClosed.current) return;
    isClosed.current = true;
    if (navigation.canGoBack()) navigation.goBack();
    setTimeout(openPopup, delayMs);
  };
}

/**
 * Returns a function that removes the token of the sign-in when the screen closes, unless the user has become a member.
 * Until then, every attempt at certification needs this token.
 */
function removeUnfinishedSignInOnClose() {
  const { AccessToken, NaverUser, KakaoUser } = VeskStorageIds;
  const signInToken = VeskStorage.getString(AccessToken);
  return () => {
    if (userVar()?.id || VeskStorage.getString(AccessToken) !== signInToken) return;
    VeskStorage.delete(NaverUser);
    VeskStorage.delete(KakaoUser);
    void delToken();
  };
}
