import { BankAccountTypeEnum } from "@/api/graphql/enums";

const koreanNames: Partial<Record<string, string>> = {
  BUSANBANK: "부산은행",
  CITI: "씨티은행",
  DAEGUBANK: "대구은행",
  GWANGJUBANK: "광주은행",
  HANA: "하나은행",
  JEJUBANK: "제주은행",
  JEONBUKBANK: "전북은행",
  KAKAOBANK: "카카오뱅크",
  KBANK: "케이뱅크",
  KDB: "KDB산업은행",
  KOOKMIN: "KB국민은행",
  KYONGNAMBANK: "경남은행",
  NONGHYEOP: "농협은행",
  POST: "우체국은행",
  SANLIM: "산림은행",
  SAVINGBANK: "저축은행",
  SC: "SC제일은행",
  SHINHAN: "신한은행",
  SHINHYUP: "신협은행",
  SUHYEOP: "수협은행",
  TOSSBANK: "토스뱅크",
  WOORI: "우리은행",
} satisfies Partial<Record<BankAccountTypeEnum, string>>;

/** Returns the type itself if it has no Korean name, for example "IBK". */
export function getKoreanBankName(type?: string | null): string {
  return type ? (koreanNames[type] ?? type) : "";
}

export const translateBankTypeToName = getKoreanBankName;

export function getBanks<Fallback>(name: string, fallback: Fallback): BankAccountTypeEnum | Fallback {
  return Object.values(BankAccountTypeEnum).find((type) => koreanNames[type] === name) ?? fallback;
}
