import { transCommaNumber } from "@/ui/format/number";

/** The first row whose `below` is above the price gives the fee. */
const inspectionFees = [
  { below: 500_000, fee: 30_000 },
  { below: 1_000_000, fee: 40_000 },
  { below: 2_000_000, fee: 50_000 },
  { below: 5_000_000, fee: 60_000 },
  { below: 10_000_000, fee: 70_000 },
  { below: 20_000_000, fee: 100_000 },
  { below: Number.POSITIVE_INFINITY, fee: 200_000 },
];

/** The regular inspection fee. The app shows it only as waived. */
export function getInspectionFee(price: number): number {
  return inspectionFees.find(({ below }) => price < below)?.fee ?? 0;
}

/** Rounds down to 100 won, for estimates. */
export function moneyFormat(amount: number): string {
  return transCommaNumber(Math.floor(amount / 100) * 100);
}
