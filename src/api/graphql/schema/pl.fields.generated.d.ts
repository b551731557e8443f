import type { graphql } from "../pl";
type Input<Name extends string> = ReturnType<typeof graphql.scalar<Name>>;
export interface Fields {
  userGetDeliveryCompanies: {  };
  userCheckIsValidVeskMile: { userCheckIsValidVeskMileInput: Input<"UserCheckIsValidVeskMileInput"> };
}
