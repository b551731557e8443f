import { transCommaNumber } from "@/ui/format/number";

export const won = (amount?: number | null) => `${transCommaNumber(amount ?? 0)}원`;
