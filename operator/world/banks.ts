/*
 * Gives each bank its Korean name and describes an account at a bank. The `Record` type requires a
 * name for every value of the enum, so a new bank without one fails to compile.
 */
import type { BankAccountTypeEnum } from "@/api/graphql/enums";

export type Bank = BankAccountTypeEnum;

export const BANK_NAMES: Record<Bank, string> = {
  NONGHYEOP: "농협은행",
  KOOKMIN: "국민은행",
  SHINHAN: "신한은행",
  WOORI: "우리은행",
  HANA: "하나은행",
  IBK: "기업은행",
  KAKAOBANK: "카카오뱅크",
  TOSSBANK: "토스뱅크",
  KBANK: "케이뱅크",
  SC: "SC제일은행",
  CITI: "씨티은행",
  POST: "우체국",
  SHINHYUP: "신협",
  SAVINGBANK: "저축은행",
  SANLIM: "산림조합",
  SUHYEOP: "수협은행",
  KDB: "산업은행",
  BUSANBANK: "부산은행",
  DAEGUBANK: "대구은행",
  KYONGNAMBANK: "경남은행",
  GWANGJUBANK: "광주은행",
  JEONBUKBANK: "전북은행",
  JEJUBANK: "제주은행",
};

export interface BankAccount {
  bank: Bank;
  number: string;
  holder: string;
}
