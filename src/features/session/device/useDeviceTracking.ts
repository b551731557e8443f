import { Platform } from "react-native";
import graphqlClient from "@/api/graphql/client";
import { USER_SIGN_OUT_2308 } from "@/api/graphql/documents/signIn";
import { USER_DOUBLE_CHECK_USER } from "@/api/graphql/documents/user";
import { sendError } from "@/api/graphql/errorReports";
import { EnumResolverName } from "@/api/graphql/resolverNames";
import { isOutcomeUnknown } from "@/api/outcome";
import { readServerError } from "@/api/serverError";
import { needsSignIn } from "@/api/sessionRefusal";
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

/** Whether the server no longer knows the user, after the answer to the deletion was lost. */
async function isAccountGone(): Promise<boolean> {
  const query = { query: USER_DOUBLE_CHECK_USER, fetchPolicy: "no-cache" } as const;
  return graphqlClient.query(query).then(({ data }) => data?.userGetUser === null, needsSignIn);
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

  /** Resolves after the account has been deleted. `onRefused` runs if the server refuses with a reason, such as a trade. */
  async onUserUpdateDeviceWithDeleteUser(onDeleted?: () => unknown, onRefused?: () => void) {
    const variables = await describeDevice();
    try {
      await graphqlClient.mutate({ mutation: USER_DELETE_USER_2308, variables });
    } catch (error) {
      sendError(EnumResolverName.userDeleteUser2308, error);
      if (!isOutcomeUnknown(error) || !(await isAccountGone())) {
        if (openSignInIfNeeded(error)) return;
        if (readServerError(error).title) onRefused?.();
        else showRequestFailedToast();
        return;
      }
    }
    await onDeleted?.();
  },
};

/** Returns functions that report to the server who uses this phone. Call them when that changes. */
export function useDeviceTracking() {
  return deviceTracking;
}
