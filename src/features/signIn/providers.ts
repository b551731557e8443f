import type { VariablesOf } from "gql.tada";
import { Platform } from "react-native";
import { newRequestId } from "@/api/gateway/requestId";
import type { USER_SIGN_IN_WITH_APPLE } from "@/api/graphql/documents/signIn";
import { runAndReportErrors } from "@/api/graphql/errorReports";
import { appConfig } from "@/config/appConfig";
import { getAppleCredentialState, signInWithApple, signInWithAppleOnWeb } from "@/platform/apple";
import { signInWithKakao, signOutOfKakao } from "@/platform/kakao";
import type { KakaoTokens } from "@/platform/kakao/types";
import { signInWithNaver } from "@/platform/naver";
import type { NaverTokens } from "@/platform/naver/types";
import { VeskStorage, VeskStorageIds } from "@/session/storage";

export type AppleCredential = VariablesOf<typeof USER_SIGN_IN_WITH_APPLE>["signInWithApple"];

export async function onNaverLogin(onTokens: (tokens: NaverTokens) => void | Promise<void>) {
  await runAndReportErrors(async () => {
    const { isSuccess, successResponse, failureResponse } = await signInWithNaver();
    if (!isSuccess || !successResponse) throw new Error(JSON.stringify(failureResponse));
    VeskStorage.set(VeskStorageIds.NaverUser, successResponse.accessToken);
    await onTokens(successResponse);
  });
}

export async function onKakaoLogin(onTokens: (tokens: KakaoTokens) => void | Promise<void>) {
  await runAndReportErrors(async () => {
    const tokens = await signInWithKakao();
    if (!tokens?.accessToken) throw new Error(JSON.stringify("카카오 로그인 실패. 잠시후 다시 시도해주시길 바랍니다."));
    VeskStorage.set(VeskStorageIds.KakaoUser, tokens.accessToken);
    await onTokens(tokens);
  });
}

/** @notUsedYet */
export async function onKakaoLogout() {
  await runAndReportErrors(signOutOfKakao);
}

/** Signs in with the native dialog of iOS. */
export async function onAppleButtonPress(): Promise<AppleCredential | undefined> {
  if (Platform.OS === "android") return undefined;
  return runAndReportErrors(async () => {
    const { user, identityToken, nonce, authorizationCode } = await signInWithApple();
    if ((await getAppleCredentialState(user)) !== "authorized" || !identityToken || !nonce) return undefined;
    return { idToken: identityToken, nonce, code: authorizationCode, osType: "IOS" };
  });
}

/** Signs in on Apple's web page, which sends its response to `redirectAddress`. */
export async function signInWithAppleOnAndroid(redirectAddress: string): Promise<AppleCredential | undefined> {
  return runAndReportErrors(async () => {
    const state = newRequestId();
    const clientId = appConfig.APPLE_CLIENT_ID;
    const answer = await signInWithAppleOnWeb({ clientId, redirectAddress, nonce: newRequestId(), state });
    if (answer.state !== state) throw new Error("Apple answered another request than this one.");
    if (!answer.id_token || !answer.nonce) return undefined;
    return { idToken: answer.id_token, nonce: answer.nonce, code: answer.code, osType: "AOS" };
  });
}

/**
 * Returns a new id with which this installation identifies itself to a sign-in service.
 * @notUsedYet
 */
export function generateClientAppId({ operatingSystem, deviceId }: { operatingSystem: string; deviceId: string }) {
  return [operatingSystem, Date.now(), deviceId].join("-");
}
