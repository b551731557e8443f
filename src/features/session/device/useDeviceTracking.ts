import { Platform } from "react-native";
import graphqlClient from "@/api/graphql/client";
import { USER_SIGN_OUT_2308 } from "@/api/graphql/documents/signIn";
import { sendError } from "@/api/graphql/errorReports";
import { EnumResolverName } from "@/api/graphql/resolverNames";
import { readServerError } from "@/api/serverError";
import {
  type DeviceVariables,
  USER_CREATE_DEVICE_WITH_FIRST_CONNECT,
  USER_CREATE_DEVICE_WITH_SIGN_UP,
  USER_DELETE_USER_2308,
  USER_UPDATE_DEVICE_WITH_SIGN_IN,
} from "@/features/session/device/deviceDocuments";
import { getDeviceInfo } from "@/features/session/device/getDeviceInfo";
import { getMarketingDeviceId } from "@/platform/marketing";
import { openSignInIfNeeded } from "@/ui/overlay/popup/showFailure";
import { showRequestFailedToast } from "@/ui/overlay/toast/toast";

async function describeDevice(): Promise<DeviceVariables> {
  const { appVersion, systemVersion, uniqueId } = await getDeviceInfo();
  return {
    upsertDeviceArgs: {
      deviceType: Platform.OS === "ios" ? "IOS" : "AOS",
      appVersion,
      brazeDeviceId: await getMarketingDeviceId(),
      osVersion: systemVersion,
      deviceUniqueId: uniqueId,
    },
  };
}

/** Waits until the request is sent, but not for the answer. It needs the token, which callers may remove afterwards. */
async function sendDevice(resolver: EnumResolverName, send: (variables: DeviceVariables) => Promise<unknown>) {
  const answer = send(await describeDevice());
  answer.catch((error) => sendError(resolver, error));
  await new Promise((resolve) => setTimeout(resolve));
}

export const deviceTracking = {
  onUserCreateDeviceWithFirstConnect: () =>
    sendDevice(EnumResolverName.userCreateDeviceWithFirstConnect, (variables) =>
      graphqlClient.mutate({ mutation: USER_CREATE_DEVICE_WITH_FIRST_CONNECT, variables }),
    ),
  onUserCreateDeviceWithSignUp: () =>
    sendDevice(EnumResolverName.userCreateDeviceWithSignUp, (variables) =>
      graphqlClient.mutate({ mutation: USER_CREATE_DEVICE_WITH_SIGN_UP, variables }),
    ),
  onUserUpdateDeviceWithSignIn: () =>
    sendDevice(EnumResolverName.userUpdateDeviceWithSignIn, (variables) =>
      graphqlClient.mutate({ mutation: USER_UPDATE_DEVICE_WITH_SIGN_IN, variables }),
    ),
  onUserUpdateDeviceWithSignOut: () =>
    sendDevice(EnumResolverName.userSignOut2308, (variables) =>
      graphqlClient.query({ query: USER_SIGN_OUT_2308, variables, fetchPolicy: "network-only" }),
    ),

  /** `onRefused` runs if the server refuses with a reason, such as an open trade. */
  onUserUpdateDeviceWithDeleteUser: (onDeleted?: () => void, onRefused?: () => void) =>
    sendDevice(EnumResolverName.userDeleteUser2308, async (variables) => {
      try {
        await graphqlClient.mutate({ mutation: USER_DELETE_USER_2308, variables });
      } catch (error) {
        if (openSignInIfNeeded(error)) throw error;
        if (readServerError(error).title) onRefused?.();
        else showRequestFailedToast();
        throw error;
      }
      onDeleted?.();
    }),
};

/** Returns functions that report to the server who uses this phone. Call them when that changes. */
export function useDeviceTracking() {
  return deviceTracking;
}
