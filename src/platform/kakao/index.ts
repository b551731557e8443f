import type { Kakao } from "./types";

const sdk = () => import("@react-native-seoul/kakao-login");

const kakao: Kakao = {
  signInWithKakao: async () => (await sdk()).login(),
  async signOutOfKakao() {
    await (await sdk()).logout();
  },
};

export const { signInWithKakao, signOutOfKakao } = kakao;
