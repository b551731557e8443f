import type { ResultOf } from "gql.tada";
import type { SETTLEMENT_METHOD_FIELDS, SHIPPING_ADDRESS_FIELDS } from "@/api/graphql/documents/fragments";
import type { USER_GET_MY_INFO, USER_GET_USER } from "@/api/graphql/documents/user";

export type ShippingAddress = ResultOf<typeof SHIPPING_ADDRESS_FIELDS>;
export type SettlementMethod = ResultOf<typeof SETTLEMENT_METHOD_FIELDS>;

type User = NonNullable<ResultOf<typeof USER_GET_USER>["userGetUser"]>;
type MyInfo = NonNullable<ResultOf<typeof USER_GET_MY_INFO>["userGetUser"]>;

/** The signed-in user: the fields fetched from the server so far, and fields that the app adds. */
export type UserRecord = Partial<User & MyInfo> & {
  settlementMethods?: SettlementMethod[];
  userIsCompanyMember?: boolean;
  accessToken?: string;
  userAbTest?: "a" | "b" | "none";
};
