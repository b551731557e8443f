import type { BrandPayTile } from "@/state/buying/brandPay";
import type { CardPromotionSettings } from "@/state/remoteSwitches/cardPromotion";

export interface InstallmentOption {
  id: string;
  /** Number of months; 0 is a single payment. */
  value: number;
  label: string;
}

/** Smaller amounts cannot be paid in installments. */
export const MIN_INSTALLMENT_AMOUNT = 50_000;

/** There is no plan of one month, because that is a single payment (0). */
const monthsUpTo = (max: number) => [0, ...Array.from({ length: max - 1 }, (_, index) => index + 2)];

function optionsOf(months: number[], isFree: (months: number) => boolean): InstallmentOption[] {
  return [...new Set(months)].map((value) => {
    const name = value === 0 ? "일시불" : `${value}개월`;
    return { id: String(value || 1), value, label: isFree(value) ? `${name}(무이자)` : name };
  });
}

function extraMonths({ promotionCardList }: CardPromotionSettings, cardType?: string | null): number[] {
  return promotionCardList?.find((entry) => entry.cardType === cardType)?.addInstallments ?? [];
}

const usualMonths = (free: number[]) => monthsUpTo(free.includes(18) ? 18 : 12);

export function brandPayInstallments(method: BrandPayTile): InstallmentOption[] {
  const free = method.interestFreeInstallmentFreeMonths ?? [];
  return method.installmentMinimumAmount ? optionsOf(usualMonths(free), (months) => free.includes(months)) : [];
}

export function splitInstallments(method: BrandPayTile, settings: CardPromotionSettings): InstallmentOption[] {
  if (!method.installmentMinimumAmount) return [];
  const free = method.interestFreeInstallmentFreeMonths ?? [];
  const offered = [...usualMonths(free), ...extraMonths(settings, method.cardType)];
  return optionsOf(offered, (months) => free.includes(months || 1));
}

/** Returns an empty list if the checkout has no field for installments. */
export function kbInstallments(price: number | null, settings: CardPromotionSettings): InstallmentOption[] {
  const free = settings.kbCardPromotion?.freeInstallments ?? [];
  if ((price ?? 0) < MIN_INSTALLMENT_AMOUNT || free.length === 0) return [];
  return optionsOf(
    [...monthsUpTo(12), ...extraMonths(settings, "국민")],
    (months) => months > 0 && free.includes(months),
  );
}

export const labelOf = (options: InstallmentOption[], months?: number) =>
  options.find(({ value }) => value === months)?.label ?? "";
