import { outsideServiceUrl, requestOutsideService } from "../operatorLink";
import { openServicePage } from "../servicePage";
import type { Apple, AppleSignIn } from "./types";

async function signIn(nonce: string): Promise<AppleSignIn> {
  const answer = await openServicePage<AppleSignIn>(outsideServiceUrl("sign-in/apple", { nonce }), "Apple 로그인");
  if (!answer) throw new Error("The user canceled the authorization attempt.");
  return answer;
}

const apple: Apple = {
  signInWithApple: () => signIn(Math.random().toString(36).slice(2)),
  async getAppleCredentialState(user) {
    const { state } = await (await requestOutsideService("sign-in/apple/state", undefined, { user })).json();
    return state;
  },
  async signInWithAppleOnWeb({ nonce, state }) {
    const { identityToken, authorizationCode } = await signIn(nonce);
    return { id_token: identityToken ?? undefined, code: authorizationCode ?? undefined, nonce, state };
  },
};

export const { signInWithApple, getAppleCredentialState, signInWithAppleOnWeb } = apple;
