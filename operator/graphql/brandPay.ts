import type { PayMethod } from "../world/accounts";
import { INSTALMENTS_FROM } from "../world/paying";
import { cardPromotions } from "../world/promotions";
import { AGREEMENTS } from "../world/seed/accounts";
import type { GraphqlContext, Operations } from "./context";
import { userRecord } from "./records/users";

const FREE_MONTHS = [2, 3, 4, 5, 6];

function agreementRecords({ account, world }: GraphqlContext, isWanted: (isAgreed: boolean) => boolean) {
  return AGREEMENTS.map(({ id, title, path }) => ({
    id,
    title,
    url: `${world.origin}/web${path}`,
    required: true,
    agreed: account.agreedTermIds.has(id),
  })).filter(({ agreed }) => isWanted(agreed));
}

const methodRecord = (payAmount: number) => (method: PayMethod) => ({
  ...method,
  cardType: method.type === "card" ? method.issuer : undefined,
  bankType: method.type === "bank" ? method.issuer : undefined,
  installmentMinimumAmount: method.type === "card" ? INSTALMENTS_FROM : 0,
  interestFreeInstallmentFreeMonths: method.type === "card" && payAmount >= INSTALMENTS_FROM ? FREE_MONTHS : [],
  // Every card comes with those of all companies.
  promotions: method.type === "card" ? cardPromotions() : [],
});

/** Paying with the cards and accounts that a person has registered. */
export const brandPayOperations = {
  userListSellerCertificationAgreements: (_args, context) => agreementRecords(context, (isAgreed) => !isAgreed),

  userAgreeSellerCertificationAgreements({ agreeSellerCertificationAgreementsArgs: { agreementIds } }, context) {
    for (const id of agreementIds) context.account.agreedTermIds.add(id);
    return agreementRecords(context, (isAgreed) => isAgreed);
  },

  userAgreeBrandPayTerms(_args, context) {
    context.account.brandPayTermsAgreedAt = Date.now();
    return userRecord(context.user, context);
  },

  userDeleteBrandPayAgreement(_args, context) {
    context.account.brandPayTermsAgreedAt = undefined;
    context.account.agreedTermIds.clear();
    return userRecord(context.user, context);
  },

  userListBrandPayMethods: (_args, { account }) => account.payMethods.map(methodRecord(0)),
  userListBrandPayPaymentMethods: ({ listBrandPayPaymentMethods }, { account }) =>
    account.payMethods.map(methodRecord(listBrandPayPaymentMethods.payAmount)),
  userListBrandPayDiscountCardPromotions: () => cardPromotions(),
  userListKbPayFreeInstallmentMonths: () => FREE_MONTHS,
} satisfies Operations<"pd">;
