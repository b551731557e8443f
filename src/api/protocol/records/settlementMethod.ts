/*
 * Defines a user's payout bank account and a bank entry that pairs a bank code with a name. Both
 * records use the same bank enumeration, so a code chosen from a bank entry can be stored in a
 * settlement method unchanged.
 */
import { message, type RecordOf } from "@/api/gateway/codec";
import { converters, enumeration, type ValueOf } from "@/api/gateway/enumeration";
import { bool, string, uint64 } from "@/api/gateway/kinds";

export const protobufPackage = "com.tarvelon.vesk.protocol.external";

/**
 * Peers exchange the number, not the label, so a new bank needs an unused number; 23 is the next
 * after SC.
 */
export const BankAccountType = enumeration({
  KYONGNAMBANK: 0,
  GWANGJUBANK: 1,
  KOOKMIN: 2,
  IBK: 3,
  NONGHYEOP: 4,
  DAEGUBANK: 5,
  BUSANBANK: 6,
  KDB: 7,
  SANLIM: 8,
  SUHYEOP: 9,
  SHINHAN: 10,
  SHINHYUP: 11,
  CITI: 12,
  WOORI: 13,
  POST: 14,
  SAVINGBANK: 15,
  JEONBUKBANK: 16,
  JEJUBANK: 17,
  KAKAOBANK: 18,
  KBANK: 19,
  TOSSBANK: 20,
  HANA: 21,
  SC: 22,
});
export type BankAccountType = ValueOf<typeof BankAccountType>;
export const [bankAccountTypeFromJSON, bankAccountTypeToJSON] = converters(BankAccountType);

export const SettlementMethodDto_Status = enumeration({ ACTIVE: 0, INACTIVE: 1 });
export type SettlementMethodDto_Status = ValueOf<typeof SettlementMethodDto_Status>;
export const [settlementMethodDto_StatusFromJSON, settlementMethodDto_StatusToJSON] =
  converters(SettlementMethodDto_Status);

/**
 * isDefault is a flag on each record, and nothing in the schema limits a user to one default. The
 * status is independent of it, so an INACTIVE method can still be flagged as default.
 */
export const SettlementMethodDto = message("SettlementMethodDto", {
  id: [1, string],
  userId: [2, string],
  bankAccountType: [3, BankAccountType],
  bankAccountHolder: [4, string],
  bankAccountNumber: [5, string],
  status: [6, SettlementMethodDto_Status],
  isDefault: [7, bool],
  updatedAt: [8, uint64],
  createdAt: [9, uint64],
});
export type SettlementMethodDto = RecordOf<typeof SettlementMethodDto>;

export const BankDto = message("BankDto", {
  type: [1, BankAccountType],
  name: [2, string],
});
export type BankDto = RecordOf<typeof BankDto>;
