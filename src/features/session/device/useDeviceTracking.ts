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
import { offerSignInFor } from "@/ui/popup/explainFailure";
import { sayFailed } from "@/ui/popup/toast";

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

/** Settles as soon as the request is on its way, with the token of the present session. */
async function register(resolver: EnumResolverName, send: (variables: DeviceVariables) => Promise<unknown>) {
  const answer = send(await describeDevice());
  answer.catch((error) => sendError(resolver, error));
  await new Promise((resolve) => setTimeout(resolve));
}

export const deviceTracking = {
  onUserCreateDeviceWithFirstConnect: () =>
    register(EnumResolverName.userCreateDeviceWithFirstConnect, (variables) =>
      graphqlClient.mutate({ mutation: USER_CREATE_DEVICE_WITH_FIRST_CONNECT, variables }),
    ),
  onUserCreateDeviceWithSignUp: () =>
    register(EnumResolverName.userCreateDeviceWithSignUp, (variables) =>
      graphqlClient.mutate({ mutation: USER_CREATE_DEVICE_WITH_SIGN_UP, variables }),
    ),
  onUserUpdateDeviceWithSignIn: () =>
    register(EnumResolverName.userUpdateDeviceWithSignIn, (variables) =>
      graphqlClient.mutate({ mutation: USER_UPDATE_DEVICE_WITH_SIGN_IN, variables }),
    ),
  onUserUpdateDeviceWithSignOut: () =>
    register(EnumResolverName.userSignOut2308, (variables) =>
      graphqlClient.query({ query: USER_SIGN_OUT_2308, variables, fetchPolicy: "network-only" }),
    ),

  /** `onRefused` runs when the server gives its reasons, such as a trade under way. */
  onUserUpdateDeviceWithDeleteUser: (onDeleted?: () => void, onRefused?: () => void) =>
    register(EnumResolverName.userDeleteUser2308, async (variables) => {
      try {
        await graphqlClient.mutate({ mutation: USER_DELETE_USER_2308, variables });
      } catch (error) {
        if (offerSignInFor(error)) throw error;
        if (readServerError(error).title) onRefused?.();
        else sayFailed();
        throw error;
      }
      onDeleted?.();
    }),
};

/** Tells the server who uses which phone, at each moment when that changes. */
export function useDeviceTracking() {
  return deviceTracking;
}
