import type { ResultOf } from "gql.tada";
import type { USER_GET_USER } from "@/api/graphql/documents/userQueries";

type User = NonNullable<ResultOf<typeof USER_GET_USER>["userGetUser"]>;

export type ShippingAddress = User["shippingAddresses"][number];

export type SettlementMethod = {
  id: string;
  bankAccountType: string;
  bankAccountHolder: string;
  bankAccountNumber: string;
  isDefault: boolean;
};

/** The signed-in person as the server describes them, in as far as asked, and three facts that the app adds. */
export type UserRecord = Partial<User> & {
  settlementMethods?: SettlementMethod[];
  userIsCompanyMember?: boolean;
  accessToken?: string;
  userAbTest?: "a" | "b" | "none";
};
