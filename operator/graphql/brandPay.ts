/*
 * Handles the terms a user agrees to and the registered cards and bank accounts they can pay with.
 * Agreement lists are worked out on each request by comparing the fixed AGREEMENTS with the ids
 * stored on the account. Payment methods are stored plainly and gain their instalment and
 * promotion details only in the reply, depending on the amount to be paid.
 */
import type { PayMethod } from "../world/accounts";
import { MIN_INSTALMENT_AMOUNT } from "../world/paying";
import { cardPromotions } from "../world/promotions";
import { AGREEMENTS } from "../world/seed/accounts";
import type { GraphqlContext, Operations } from "./context";
import { userRecord } from "./records/users";

const FREE_MONTHS = [2, 3, 4, 5, 6];

/**
 * The caller's isWanted picks agreed or open terms. The filter runs last because agreed is only
 * known after the mapping.
 */
function agreementRecords({ account, world }: GraphqlContext, isWanted: (isAgreed: boolean) => boolean) {
  return AGREEMENTS.map(({ id, title, path }) => ({
    id,
    title,
    url: `${world.origin}/web${path}`,
    required: true,
    agreed: account.agreedTermIds.has(id),
  })).filter(({ agreed }) => isWanted(agreed));
}

/**
 * Takes the amount first and returns a function for map. A card gets the interest-free months from
 * exactly MIN_INSTALMENT_AMOUNT upwards; below it, and for bank accounts, the list is empty.
 */
const methodRecord = (payAmount: number) => (method: PayMethod) => ({
  ...method,
  cardType: method.type === "card" ? method.issuer : undefined,
  bankType: method.type === "bank" ? method.issuer : undefined,
  installmentMinimumAmount: method.type === "card" ? MIN_INSTALMENT_AMOUNT : 0,
  interestFreeInstallmentFreeMonths: method.type === "card" && payAmount >= MIN_INSTALMENT_AMOUNT ? FREE_MONTHS : [],
  // Each card contains the promotions of all card companies.
  promotions: method.type === "card" ? cardPromotions() : [],
});

/** Payment with registered cards and bank accounts. */
export const brandPayOperations = {
  userListSellerCertificationAgreements: (_args, context) => agreementRecords(context, (isAgreed) => !isAgreed),

  userAgreeSellerCertificationAgreements({ agreeSellerCertificationAgreementsArgs: { agreementIds } }, context) {
    for (const id of agreementIds) context.account.agreedTermIds.add(id);
    // Returns all terms agreed so far, not just those in this request.
    return agreementRecords(context, (isAgreed) => isAgreed);
  },

  userAgreeBrandPayTerms(_args, context) {
    context.account.brandPayTermsAgreedAt = Date.now();
    return userRecord(context.user, context);
  },

  userDeleteBrandPayAgreement(_args, context) {
    context.account.brandPayTermsAgreedAt = undefined;
    // The seller certification terms are kept in the same set, so they are listed as open again
    // after this.
    context.account.agreedTermIds.clear();
    return userRecord(context.user, context);
  },

  // No purchase is known here, so the records are built for an amount of 0.
  userListBrandPayMethods: (_args, { account }) => account.payMethods.map(methodRecord(0)),
  userListBrandPayPaymentMethods: ({ listBrandPayPaymentMethods }, { account }) =>
    account.payMethods.map(methodRecord(listBrandPayPaymentMethods.payAmount)),
  userListBrandPayDiscountCardPromotions: () => cardPromotions(),
  userListKbPayFreeInstallmentMonths: () => FREE_MONTHS,
} satisfies Operations<"pd">;
