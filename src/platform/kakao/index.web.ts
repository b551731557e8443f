import { outsideAddress } from "../operatorLink";
import { openServicePage } from "../servicePage";
import type { Kakao, KakaoTokens } from "./types";

const kakao: Kakao = {
  async signInWithKakao() {
    const tokens = await openServicePage<KakaoTokens>(outsideAddress("sign-in/kakao"), "카카오 로그인");
    if (!tokens) throw new Error("user cancelled.");
    return tokens;
  },
  // The browser keeps no tokens of the service that would have to go.
  signOutOfKakao: async () => undefined,
};

export const { signInWithKakao, signOutOfKakao } = kakao;
