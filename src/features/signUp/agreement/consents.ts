import { EnumBrazeEventIds } from "@/analytics/events";
import type { SignUpData } from "@/features/signUp/signUpData";
import { MARKETING_PRIVACY_AGREEMENT, PRIVACY_POLICY, SERVICE_USAGE_POLICY } from "@/navigation/links/webPages";

export interface Consent {
  key: keyof SignUpData["agreement"];
  label: string;
  hint?: string;
  /** The page with the full text, and the event that is logged when it opens. */
  page?: { url: string; event: EnumBrazeEventIds };
}

export const consents: readonly Consent[] = [
  { key: "age", label: "[필수] 만 14세 이상" },
  {
    key: "service",
    label: "[필수] 서비스 이용약관에 동의",
    page: { url: SERVICE_USAGE_POLICY, event: EnumBrazeEventIds.LoginTapTermsUse },
  },
  {
    key: "personal",
    label: "[필수] 개인정보 수집 및 이용 동의",
    page: { url: PRIVACY_POLICY, event: EnumBrazeEventIds.LoginTapTermsPrivacy },
  },
  {
    key: "marketingData",
    label: "[선택] 마케팅 목적의 개인정보 수집 및 이용 동의",
    page: { url: MARKETING_PRIVACY_AGREEMENT, event: EnumBrazeEventIds.LoginTapTermsMarketing },
  },
  {
    key: "marketing",
    label: "[선택] 마케팅 수신 동의 (푸시/문자/이메일)",
    hint: "적립금 이벤트, 카드사 즉시 할인, 무이자 할부 이벤트 등을\n안내해 드립니다.",
  },
];
