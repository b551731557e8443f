import NaverLogin from "@react-native-seoul/naver-login";
import type { Naver } from "./types";

const naver: Naver = {
  initializeNaver: (settings) => NaverLogin.initialize(settings),
  signInWithNaver: () => NaverLogin.login(),
  signOutOfNaver: () => NaverLogin.logout(),
};

export const { initializeNaver, signInWithNaver, signOutOfNaver } = naver;
