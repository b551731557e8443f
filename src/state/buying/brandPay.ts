import { makeVar } from "@apollo/client/cache";
import type { ResultOf } from "gql.tada";
import type { USER_LIST_BRANDPAY_METHODS } from "@/api/graphql/documents/brandPay";
import { appConfig } from "@/config/appConfig";
import { makePersonalVar } from "@/session/signOut";

export type BrandPayMethod = NonNullable<
  ResultOf<typeof USER_LIST_BRANDPAY_METHODS>["userListBrandPayPaymentMethods"]
>[number];
export type CardPromotion = NonNullable<BrandPayMethod["promotions"]>[number];

/** A registered way to pay, or the tile behind the last one, which registers another. */
export type BrandPayTile = Partial<BrandPayMethod> & { addCard?: true };
export type SelectedBrandPayMethod = BrandPayTile & { installmentPeriod: number };

const addCardTile: BrandPayTile = { addCard: true };

type BrandPayMethods = {
  veskPayMethods: BrandPayTile[];
  /** The chosen one, if any. */
  selectedVeskPayMethods: SelectedBrandPayMethod[];
  promotionCardList: CardPromotion[];
  /** By card: the promotions that can be had now. */
  promotionSortedCardListGroupByCardType: Record<string, CardPromotion[]>;
};

const noMethods: BrandPayMethods = {
  veskPayMethods: [addCardTile],
  selectedVeskPayMethods: [],
  promotionCardList: [],
  promotionSortedCardListGroupByCardType: {},
};

export const veskPayPaymentMethodsVar = makePersonalVar(noMethods);

export function handleVeskPayPaymentMethods(methods: BrandPayMethod[], promotions: CardPromotion[]) {
  veskPayPaymentMethodsVar({
    ...veskPayPaymentMethodsVar(),
    veskPayMethods: [...methods, addCardTile],
    promotionCardList: promotions,
    promotionSortedCardListGroupByCardType: usableByCard(promotions, Date.now()),
  });
}

function usableByCard(promotions: CardPromotion[], now: number) {
  const byCard: Record<string, CardPromotion[]> = {};
  for (const promotion of promotions) {
    const { cardName, balance, dueDateAt } = promotion;
    if (!cardName || balance <= 0 || dueDateAt <= now) continue;
    byCard[cardName] = [...(byCard[cardName] ?? []), promotion];
  }
  return byCard;
}

function select(selectedVeskPayMethods: SelectedBrandPayMethod[]) {
  veskPayPaymentMethodsVar({ ...veskPayPaymentMethodsVar(), selectedVeskPayMethods });
}

export function handleSelectVeskPayMethod(method: BrandPayTile) {
  select([{ ...method, installmentPeriod: 0 }]);
}

export function handleSelectVeskPayInstallment(installmentPeriod: number) {
  select([{ ...veskPayPaymentMethodsVar().selectedVeskPayMethods[0], installmentPeriod }]);
}

export function handleClearSelectVeskPayMethod() {
  select([]);
}

export function handleClearAllVeskPayMethod() {
  veskPayPaymentMethodsVar(noMethods);
}

const brandPayMethodsVar = makePersonalVar<{ brandPayMethods: BrandPayTile[] }>({ brandPayMethods: [] });

export function handleBrandPayMethods(methods: BrandPayMethod[]) {
  brandPayMethodsVar({ brandPayMethods: [...methods, addCardTile] });
}

export const allBrandPayCardPromotionVar = makeVar<CardPromotion[] | null>(null);

export const isUserAgreedBrandPayTermsVar = makePersonalVar(false);

const terms = `${appConfig.PAYMENT_PROVIDER_URL}/terms`;

export const defaultKbPayTerms = [
  { id: "1", title: "전자금융거래 기본약관", active: false, link: `${terms}/user` },
  { id: "2", title: "개인정보 수집 및 이용 동의", active: false, link: `${terms}/brandpay/privacy` },
  { id: "3", title: "개인정보 제3자 제공 동의", active: false, link: `${terms}/brandpay/privacy3` },
];

export const kbPayTermsOfPurchaseVar = makeVar(defaultKbPayTerms);

/** Months in which a KB card pays; 0 is all at once. */
export const kbCardInstallmentVar = makeVar(0);

export type SplitPayOutcome = { id: number; message: string; type?: "success" | "failed"; bank?: string };

/** How each part of a split payment went. */
export const splitPayErrorVar = makeVar<{ splitPayError: SplitPayOutcome[] }>({ splitPayError: [] });

export function handleSplitPayError(splitPayError: SplitPayOutcome[]) {
  splitPayErrorVar({ splitPayError });
}
