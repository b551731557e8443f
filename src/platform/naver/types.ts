export interface NaverSettings {
  consumerKey: string;
  consumerSecret: string;
  appName: string;
  serviceUrlSchemeIOS?: string;
  disableNaverAppAuthIOS?: boolean;
}

export interface NaverTokens {
  accessToken: string;
  refreshToken: string;
}

export interface NaverSignIn {
  isSuccess: boolean;
  successResponse?: NaverTokens;
  failureResponse?: { message: string; isCancel: boolean };
}

export interface Naver {
  initializeNaver(settings: NaverSettings): void;
  signInWithNaver(): Promise<NaverSignIn>;
  signOutOfNaver(): Promise<void>;
}
