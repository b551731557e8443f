import { makeVar } from "@apollo/client/cache";
import type { ResultOf } from "gql.tada";
import type { USER_LIST_BRANDPAY_METHODS } from "@/api/graphql/documents/brandPay";
import { appConfig } from "@/config/appConfig";
import { makeUserScopedVar } from "@/session/signOut";
import { makePageVar } from "@/state/pageVar";

export type BrandPayMethod = NonNullable<
  ResultOf<typeof USER_LIST_BRANDPAY_METHODS>["userListBrandPayPaymentMethods"]
>[number];
export type CardPromotion = NonNullable<BrandPayMethod["promotions"]>[number];

/** A registered payment method, or the last tile, which registers a new one. */
export type BrandPayTile = Partial<BrandPayMethod> & { addCard?: true };
export type SelectedBrandPayMethod = BrandPayTile & { installmentPeriod: number };

const addCardTile: BrandPayTile = { addCard: true };

type BrandPayMethods = {
  veskPayMethods: BrandPayTile[];
  /** Contains one method at most. */
  selectedVeskPayMethods: SelectedBrandPayMethod[];
  promotionCardList: CardPromotion[];
  /** The promotions that are available now, by card name. */
  promotionSortedCardListGroupByCardType: Record<string, CardPromotion[]>;
};

const initialMethods: BrandPayMethods = {
  veskPayMethods: [addCardTile],
  selectedVeskPayMethods: [],
  promotionCardList: [],
  promotionSortedCardListGroupByCardType: {},
};

export const veskPayPaymentMethodsVar = makePageVar(initialMethods);

/** False until the server has answered for the first time. The buyer may have methods that are not in the list yet. */
export const areMethodsLoaded = ({ veskPayMethods }: BrandPayMethods) =>
  veskPayMethods !== initialMethods.veskPayMethods;

/** Other open checkouts get only the cards that they lack, because the terms of a card depend on the amount. */
export function handleVeskPayPaymentMethods(methods: BrandPayMethod[], promotions: CardPromotion[]) {
  const veskPayMethods = [...methods, addCardTile];
  veskPayPaymentMethodsVar.changeAll((checkout) => ({
    ...checkout,
    veskPayMethods: veskPayMethods.map((tile) => checkout.veskPayMethods.find(({ id }) => id === tile.id) ?? tile),
  }));
  veskPayPaymentMethodsVar({
    ...veskPayPaymentMethodsVar(),
    veskPayMethods,
    promotionCardList: promotions,
    promotionSortedCardListGroupByCardType: groupUsableByCard(promotions, Date.now()),
  });
}

function groupUsableByCard(promotions: CardPromotion[], now: number) {
  const byCard: Record<string, CardPromotion[]> = {};
  for (const promotion of promotions) {
    const { cardName, balance, dueDateAt } = promotion;
    if (!cardName || balance <= 0 || dueDateAt <= now) continue;
    byCard[cardName] = [...(byCard[cardName] ?? []), promotion];
  }
  return byCard;
}

function setSelectedMethods(selectedVeskPayMethods: SelectedBrandPayMethod[]) {
  veskPayPaymentMethodsVar({ ...veskPayPaymentMethodsVar(), selectedVeskPayMethods });
}

export function handleSelectVeskPayMethod(method: BrandPayTile) {
  setSelectedMethods([{ ...method, installmentPeriod: 0 }]);
}

export function handleSelectVeskPayInstallment(installmentPeriod: number) {
  setSelectedMethods([{ ...veskPayPaymentMethodsVar().selectedVeskPayMethods[0], installmentPeriod }]);
}

export function handleClearSelectVeskPayMethod() {
  setSelectedMethods([]);
}

export function handleClearAllVeskPayMethod() {
  veskPayPaymentMethodsVar(initialMethods);
}

/** Written, but no screen reads it yet. */
const brandPayMethodsVar = makeUserScopedVar<{ brandPayMethods: BrandPayTile[] }>({ brandPayMethods: [] });

export function handleBrandPayMethods(methods: BrandPayMethod[]) {
  brandPayMethodsVar({ brandPayMethods: [...methods, addCardTile] });
}

export const allBrandPayCardPromotionVar = makeVar<CardPromotion[] | null>(null);

export const isUserAgreedBrandPayTermsVar = makeUserScopedVar(false);

const terms = `${appConfig.PAYMENT_PROVIDER_URL}/terms`;

export const defaultKbPayTerms = [
  { id: "1", title: "전자금융거래 기본약관", active: false, link: `${terms}/user` },
  { id: "2", title: "개인정보 수집 및 이용 동의", active: false, link: `${terms}/brandpay/privacy` },
  { id: "3", title: "개인정보 제3자 제공 동의", active: false, link: `${terms}/brandpay/privacy3` },
];

export const kbPayTermsOfPurchaseVar = makeVar(defaultKbPayTerms);

/** The number of monthly payments with a KB card. 0 means a single payment. */
export const kbCardInstallmentVar = makePageVar(0);

export type SplitPayOutcome = { id: number; message: string; type?: "success" | "failed"; bank?: string };

/** The result of each part of a split payment. */
export const splitPayErrorVar = makeVar<{ splitPayError: SplitPayOutcome[] }>({ splitPayError: [] });

export function handleSplitPayError(splitPayError: SplitPayOutcome[]) {
  splitPayErrorVar({ splitPayError });
}
