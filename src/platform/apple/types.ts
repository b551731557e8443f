export interface AppleSignIn {
  user: string;
  identityToken: string | null;
  authorizationCode: string | null;
  nonce: string;
}

export type AppleCredentialState = "authorized" | "revoked" | "notFound" | "transferred";

export interface AppleWebSettings {
  clientId: string;
  redirectAddress: string;
  nonce: string;
  state: string;
}

export interface AppleWebSignIn {
  id_token?: string;
  code?: string;
  nonce?: string;
  state?: string;
}

/** Both sign-ins reject when the user cancels. */
export interface Apple {
  /** The native sign-in, on iOS only. */
  signInWithApple(): Promise<AppleSignIn>;
  getAppleCredentialState(user: string): Promise<AppleCredentialState>;
  /** Apple's web page, for all other platforms. */
  signInWithAppleOnWeb(settings: AppleWebSettings): Promise<AppleWebSignIn>;
}
