/*
 * Lists the couriers that the shop knows and checks invoice numbers against the format of the
 * chosen one.
 */
import type { DeliveryCompanyEnum } from "@/api/graphql/enums";

interface Courier {
  type: DeliveryCompanyEnum;
  name: string;
  isOnlyNumeric: boolean;
}

export const COURIERS: Courier[] = [
  { type: "CJGLS", name: "CJ대한통운", isOnlyNumeric: true },
  { type: "EPOST", name: "우체국택배", isOnlyNumeric: true },
  { type: "HANJIN", name: "한진택배", isOnlyNumeric: true },
  { type: "LOTTE", name: "롯데택배", isOnlyNumeric: true },
  { type: "LOGEN", name: "로젠택배", isOnlyNumeric: true },
  { type: "CVSNET", name: "GS편의점택배", isOnlyNumeric: true },
  { type: "BGF", name: "CU편의점택배", isOnlyNumeric: true },
  { type: "KYUNGDONG", name: "경동택배", isOnlyNumeric: true },
  { type: "DAESIN", name: "대신택배", isOnlyNumeric: true },
  { type: "ILYANG", name: "일양로지스", isOnlyNumeric: true },
  { type: "HAPDONG", name: "합동택배", isOnlyNumeric: true },
  { type: "HOMEPICK", name: "홈픽택배", isOnlyNumeric: true },
  { type: "VALEX", name: "발렉스", isOnlyNumeric: false },
  { type: "DHL", name: "DHL", isOnlyNumeric: true },
  { type: "FEDEX", name: "FedEx", isOnlyNumeric: true },
  { type: "UPS", name: "UPS", isOnlyNumeric: false },
  { type: "EMS", name: "EMS", isOnlyNumeric: false },
];

/**
 * Numeric couriers need 10 to 14 digits, the others 10 to 20 capital letters or digits.
 * "AB12345678" is valid for EMS but not for CJGLS. Spaces, hyphens and small letters fail, as
 * nothing is normalized here, and a company that is not in the list gives false.
 */
export function isInvoiceNumber(company: DeliveryCompanyEnum, number: string): boolean {
  const courier = COURIERS.find(({ type }) => type === company);
  return courier !== undefined && (courier.isOnlyNumeric ? /^\d{10,14}$/ : /^[A-Z0-9]{10,20}$/).test(number);
}
