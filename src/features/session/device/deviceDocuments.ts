import type { VariablesOf } from "gql.tada";
import { graphql } from "@/api/graphql/pd";

export const USER_CREATE_DEVICE_WITH_FIRST_CONNECT = graphql(`
  mutation Mutation($upsertDeviceArgs: UpsertDeviceArgs!) {
    userCreateDeviceWithFirstConnect(upsertDeviceArgs: $upsertDeviceArgs) { createdAt }
  }
`);
export type DeviceVariables = VariablesOf<typeof USER_CREATE_DEVICE_WITH_FIRST_CONNECT>;

export const USER_CREATE_DEVICE_WITH_SIGN_UP = graphql(`
  mutation Mutation($upsertDeviceArgs: UpsertDeviceArgs!) {
    userCreateDeviceWithSignUp(upsertDeviceArgs: $upsertDeviceArgs) { createdAt }
  }
`);

export const USER_UPDATE_DEVICE_WITH_SIGN_IN = graphql(`
  mutation Mutation($upsertDeviceArgs: UpsertDeviceArgs!) {
    userUpdateDeviceWithSignIn(upsertDeviceArgs: $upsertDeviceArgs) { createdAt }
  }
`);

export const USER_DELETE_USER_2308 = graphql(`
  mutation Mutation($upsertDeviceArgs: UpsertDeviceArgs!) {
    userDeleteUser2308(upsertDeviceArgs: $upsertDeviceArgs) { id }
  }
`);
