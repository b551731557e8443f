import { outsideServiceUrl } from "../operatorLink";
import { openServicePage } from "../servicePage";
import type { Naver, NaverTokens } from "./types";

let appName = "";

const naver: Naver = {
  initializeNaver(settings) {
    appName = settings.appName;
  },
  async signInWithNaver() {
    const tokens = await openServicePage<NaverTokens>(
      outsideServiceUrl("sign-in/naver", { app: appName }),
      "네이버 로그인",
    );
    return tokens
      ? { isSuccess: true, successResponse: tokens }
      : { isSuccess: false, failureResponse: { message: "user_cancel", isCancel: true } };
  },
  // No-op: the browser stores no tokens of this service.
  signOutOfNaver: async () => undefined,
};

export const { initializeNaver, signInWithNaver, signOutOfNaver } = naver;
