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
  /** The phone's own sign-in: iOS. */
  signInWithApple(): Promise<AppleSignIn>;
  getAppleCredentialState(user: string): Promise<AppleCredentialState>;
  /** Apple's web page: everywhere else. */
  signInWithAppleOnWeb(settings: AppleWebSettings): Promise<AppleWebSignIn>;
}
