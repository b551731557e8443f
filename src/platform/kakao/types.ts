export interface KakaoTokens {
  accessToken: string;
  refreshToken: string;
}

export interface Kakao {
  /** Rejects when the user cancels. */
  signInWithKakao(): Promise<KakaoTokens>;
  signOutOfKakao(): Promise<void>;
}
