import { useNavigation } from "@react-navigation/native";
import { useAtomValue } from "jotai";
import { useEffect, useRef, useState } from "react";
import { delToken } from "@/features/session/endSession";
import { useWelcomePopup } from "@/features/signUp/useWelcomePopup";
import { emptySignUpData, type SignUpStep } from "@/features/signUp/wizard";
import { useUnfinishedWork } from "@/navigation/unfinished/useUnfinishedWork";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { userVar } from "@/state/person/session";
import {
  serverlessSignUpDesignerListAtom,
  useGetServerlessSignUpDesignerList,
} from "@/state/remoteSwitches/signUpDesigners";
import { useAndroidBackHandler } from "@/ui/popup/useAndroidBackHandler";

const WELCOME_AFTER_COMPLETING_MS = 200;
const WELCOME_AFTER_LEAVING_MS = 1000;

const keepScreen = () => true;

export function useScreenSignUpFront() {
  const navigation = useNavigation();
  const [signUpData, setSignUpData] = useState(emptySignUpData);
  const [step, setStep] = useState<SignUpStep>("agreement");
  const [isVisible, setIsVisible] = useState(false);
  const { signUpDesignerList = [] } = useAtomValue(serverlessSignUpDesignerListAtom);
  const closeAndWelcome = useCloseAndWelcome();
  useGetServerlessSignUpDesignerList();
  useUnfinishedWork({ isOpen: true });
  useAndroidBackHandler(keepScreen);
  useEffect(forgetUnfinishedSignIn, []);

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

/** The welcome outlives the wizard, and opens over whatever is in front by then. */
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

/** Every attempt at certification needs the sign-in's token. If it has not given way to a member's, it goes with the wizard. */
function forgetUnfinishedSignIn() {
  const { AccessToken, NaverUser, KakaoUser } = VeskStorageIds;
  const signInToken = VeskStorage.getString(AccessToken);
  return () => {
    if (userVar()?.id || VeskStorage.getString(AccessToken) !== signInToken) return;
    VeskStorage.delete(NaverUser);
    VeskStorage.delete(KakaoUser);
    void delToken();
  };
}
