import type { Apple, AppleCredentialState } from "./types";

const sdk = () => import("@invertase/react-native-apple-authentication");

const apple: Apple = {
  async signInWithApple() {
    const { appleAuth } = await sdk();
    return appleAuth.performRequest({
      requestedOperation: appleAuth.Operation.LOGIN,
      requestedScopes: [appleAuth.Scope.EMAIL, appleAuth.Scope.FULL_NAME],
    });
  },
  async getAppleCredentialState(user) {
    const { appleAuth } = await sdk();
    const states: Record<number, AppleCredentialState> = {
      [appleAuth.State.AUTHORIZED]: "authorized",
      [appleAuth.State.REVOKED]: "revoked",
      [appleAuth.State.TRANSFERRED]: "transferred",
    };
    return states[await appleAuth.getCredentialStateForUser(user)] ?? "notFound";
  },
  async signInWithAppleOnWeb({ clientId, redirectAddress, nonce, state }) {
    const { appleAuthAndroid } = await sdk();
    appleAuthAndroid.configure({
      clientId,
      redirectUri: redirectAddress,
      responseType: appleAuthAndroid.ResponseType.ALL,
      scope: appleAuthAndroid.Scope.ALL,
      nonce,
      state,
    });
    return appleAuthAndroid.signIn();
  },
};

export const { signInWithApple, getAppleCredentialState, signInWithAppleOnWeb } = apple;
