import { outsideServiceUrl } from "../operatorLink";
import { openServicePage } from "../servicePage";
import type { Kakao, KakaoTokens } from "./types";

const kakao: Kakao = {
  async signInWithKakao() {
    const tokens = await openServicePage<KakaoTokens>(outsideServiceUrl("sign-in/kakao"), "카카오 로그인");
    if (!tokens) throw new Error("user cancelled.");
    return tokens;
  },
  // No-op: the browser stores no tokens of this service.
  signOutOfKakao: async () => undefined,
};

export const { signInWithKakao, signOutOfKakao } = kakao;
