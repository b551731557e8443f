import { useQuery } from "@apollo/client/react";
import { useAtomValue } from "jotai";
import { useEffect, useLayoutEffect, useState } from "react";
import { Platform } from "react-native";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import { USER_GET_APPLE_AUTH_CALLBACK_URL } from "@/api/graphql/documents/signIn";
import { appConfig } from "@/config/appConfig";
import { useGetUser } from "@/features/session/useGetUser";
import { exchangeToken, explainFailedSignIn } from "@/features/signIn/exchangeToken";
import { onAppleButtonPress, onKakaoLogin, onNaverLogin, signInWithAppleOnAndroid } from "@/features/signIn/providers";
import { useFinishSignIn } from "@/features/signIn/useFinishSignIn";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { serverlessAppControllerAtom } from "@/state/remoteSwitches/appController";
import { switchPlatform } from "@/state/remoteSwitches/remoteDocument";
import type { StackedSheetProps } from "@/ui/overlay/contents";
import { useIsLayerOpen } from "@/ui/overlay/layer/useLayer";
import { createLatestCheck } from "@/ui/timing/createLatestCheck";

const screenProperties = { screen: EnumAmplitudeReferral.LoginPage };

export function useModalLogin(close: StackedSheetProps["close"]) {
  const logEvent = useLogEvent();
  const finishSignIn = useFinishSignIn(close);
  const startAttempt = useSignInAttempt();
  const requestAppleCredential = useAppleSignIn();
  const { moduleController } = useAtomValue(serverlessAppControllerAtom);
  useCloseForSignedIn(close);

  useEffect(() => {
    logEvent({ event_id: EnumBrazeEventIds.ViewLoginPage, ...screenProperties });
    return () => VeskStorage.delete(VeskStorageIds.PrePage);
  }, [logEvent]);

  return {
    isKakaoVisible: moduleController?.[switchPlatform]?.visibleKakaoLogin ?? false,

    async signInWithNaver() {
      logEvent({ event_id: EnumBrazeEventIds.TapNaverLogin, ...screenProperties });
      const isCurrent = startAttempt();
      await onNaverLogin(({ accessToken }) => finishSignIn("naver", () => exchangeToken.naver(accessToken), isCurrent));
    },

    async signInWithKakao() {
      logEvent({ event_id: EnumBrazeEventIds.TapKakaoLogin, ...screenProperties });
      const isCurrent = startAttempt();
      await onKakaoLogin(({ accessToken }) => finishSignIn("kakao", () => exchangeToken.kakao(accessToken), isCurrent));
    },

    async signInWithApple() {
      logEvent({ event_id: EnumBrazeEventIds.TapAppleLogin, ...screenProperties });
      const isCurrent = startAttempt();
      const credential = await requestAppleCredential();
      if (credential) await finishSignIn("apple", () => exchangeToken.apple(credential), isCurrent);
    },
  };
}

/**
 * Returns a function that starts a sign-in, and returns the check whether it still counts: the sheet is open, and the
 * user has not started another one. A sign-in is replaced instead of locking the buttons, because some services never
 * report that the user has cancelled.
 */
function useSignInAttempt() {
  const isOpen = useIsLayerOpen();
  const [begin] = useState(createLatestCheck);
  return () => {
    const isLatest = begin();
    return () => isLatest() && isOpen();
  };
}

/** Closes the sheet if the user is already signed in and only had not been fetched yet. */
function useCloseForSignedIn(close: StackedSheetProps["close"]) {
  const { getUser } = useGetUser(close(), true);
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs once, before the sheet is first shown
  useLayoutEffect(() => {
    if (VeskStorage.getString(VeskStorageIds.AccessToken)) void getUser();
  }, []);
}

/** On Android, Apple's sign-in is a web page, which needs an address for its response. */
function useAppleSignIn() {
  const isAndroid = Platform.OS === "android";
  const { data, refetch } = useQuery(USER_GET_APPLE_AUTH_CALLBACK_URL, {
    fetchPolicy: "network-only",
    skip: !isAndroid,
  });

  return async () => {
    if (!isAndroid) return onAppleButtonPress();
    try {
      const path = (data ?? (await refetch()).data)?.userGetAppleAuthCallbackUrl;
      if (!path) throw new Error("The server has no address for the response of Apple's sign-in");
      return await signInWithAppleOnAndroid(appConfig.SERVER_URL + path);
    } catch (error) {
      return void explainFailedSignIn(error);
    }
  };
}
