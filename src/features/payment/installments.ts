import type { BrandPayTile } from "@/state/buying/brandPay";
import type { CardPromotionSettings } from "@/state/remoteSwitches/cardPromotion";

export interface InstallmentOption {
  id: string;
  /** Months; 0 pays all at once. */
  value: number;
  label: string;
}

/** Below it, nothing can be paid off in months. */
export const INSTALLMENTS_FROM = 50_000;

const monthsUpTo = (longest: number) => [0, ...Array.from({ length: longest - 1 }, (_, index) => index + 2)];

function optionsOf(months: number[], isFree: (months: number) => boolean): InstallmentOption[] {
  return [...new Set(months)].map((value) => ({
    id: String(value || 1),
    value,
    label: `${value === 0 ? "일시불" : `${value}개월`}${isFree(value) ? "(무이자)" : ""}`,
  }));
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

/** None where the checkout shows no field for them. */
export function kbInstallments(price: number | null, settings: CardPromotionSettings): InstallmentOption[] {
  const free = settings.kbCardPromotion?.freeInstallments ?? [];
  if ((price ?? 0) < INSTALLMENTS_FROM || free.length === 0) return [];
  return optionsOf(
    [...monthsUpTo(12), ...extraMonths(settings, "국민")],
    (months) => months > 0 && free.includes(months),
  );
}

export const labelOf = (options: InstallmentOption[], months?: number) =>
  options.find(({ value }) => value === months)?.label ?? "";
