import type { Course } from "@/features/orders/progress/steps";

export type SaleSection =
  | "destination"
  | "parcel"
  | "accountLoading"
  | "accountToAdd"
  | "accountChosen"
  | "accountRecorded"
  | "addressToAdd"
  | "addressChosen"
  | "addressRecorded"
  | "price"
  | "handover";

interface Choices {
  account: "loading" | "missing" | "chosen";
  hasAddress: boolean;
}

const OF_PARCELS: ReadonlySet<SaleSection> = new Set([
  "destination",
  "addressToAdd",
  "addressChosen",
  "addressRecorded",
]);

const accountSections = { loading: "accountLoading", missing: "accountToAdd", chosen: "accountChosen" } as const;

/** Before the parcel leaves, the page asks for what the sale needs; afterwards it shows what was recorded. */
export function sectionsOf(sale: Course & { transactionType?: string | null }, choices: Choices): SaleSection[] {
  const isDirect = sale.transactionType === "DIRECT";
  return candidates(sale, choices).filter((section) => (isDirect ? !OF_PARCELS.has(section) : section !== "handover"));
}

function candidates({ deliveries, penalty, status }: Course, { account, hasAddress }: Choices): SaleSection[] {
  if (deliveries?.length) return ["parcel", "accountRecorded", "addressRecorded", "price"];
  if (penalty) return [account === "loading" ? "accountLoading" : "accountRecorded", "addressRecorded", "price"];
  if (status === "CLOSED") return account === "loading" ? ["accountLoading", "price"] : ["price"];
  return ["destination", accountSections[account], hasAddress ? "addressChosen" : "addressToAdd", "price", "handover"];
}
