import type { PropsWithChildren } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import { Footer } from "@/features/home/footer/Footer";
import { useAccountExit } from "@/features/settings/accountExit/useAccountExit";
import { BrandPayManagement } from "@/features/settings/BrandPayManagement";
import { AccountLinks, PlainLink, Section, VersionLine } from "@/features/settings/rows";
import { useBrandPayManagement } from "@/features/settings/useBrandPayManagement";
import { handleOpenBottomWebview } from "@/navigation/links/linkVariables";
import { PRIVACY_POLICY, SERVICE_GUIDELINE, SERVICE_USAGE_POLICY } from "@/navigation/links/webPages";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { HeaderCommon } from "@/ui/header/HeaderCommon";
import { VeskRootView } from "@/ui/layout/VeskRootView";
import { handleOpenBottomModal } from "@/ui/overlay/bottomModal/bottomModal";

/** Account settings, terms, sign-out and account deletion. The children are shown after the last row. */
export function MySetting({ children }: PropsWithChildren) {
  const navigate = useTypeCastedNavigate();
  const logEvent = useLogEvent();
  const brandPay = useBrandPayManagement();
  const { askToSignOut, askToDeleteAccount } = useAccountExit();

  function openTerms(event_id: EnumBrazeEventIds, address: string, title: string) {
    logEvent({ event_id, screen: EnumAmplitudeReferral.MyMain });
    handleOpenBottomWebview(address, title);
  }

  if (brandPay.isOpen) {
    return <BrandPayManagement address={brandPay.address} onMessage={brandPay.onMessage} close={brandPay.close} />;
  }

  return (
    <VeskRootView style={styles.root}>
      <HeaderCommon title="사용자 설정" />
      <ScrollView showsVerticalScrollIndicator={false}>
        <Section title="프로필">
          <AccountLinks existIcon text="회원 정보" onClick={() => handleOpenBottomModal("MyProfile")} />
          <AccountLinks existIcon text="판매자 등급" onClick={() => handleOpenBottomModal("SellerLevel")} />
        </Section>
        <Section title="거래">
          <AccountLinks existIcon text="정산 계좌" onClick={() => navigate("MyAccount")} />
          <AccountLinks existIcon text="베스크페이 관리" onClick={brandPay.open} />
          <AccountLinks existIcon text="배송/반송 주소" onClick={() => navigate("ScreenMyAddress")} />
        </Section>
        <Section title="설정">
          <AccountLinks existIcon text="알림" onClick={() => navigate("MyNotiSetting")} />
        </Section>
        <Section title="정보">
          <AccountLinks
            text="서비스 이용 방법"
            onClick={() => handleOpenBottomWebview(SERVICE_GUIDELINE, "서비스 이용 방법")}
          />
          <AccountLinks text="페널티 정책" onClick={() => handleOpenBottomModal("PenaltyGuide")} />
          <AccountLinks
            text="서비스 이용 약관"
            onClick={() => openTerms(EnumBrazeEventIds.LoginTapTermsUse, SERVICE_USAGE_POLICY, "이용 약관")}
          />
          <AccountLinks
            text="개인정보처리방침"
            onClick={() => openTerms(EnumBrazeEventIds.LoginTapTermsPrivacy, PRIVACY_POLICY, "개인정보처리방침")}
          />
          <VersionLine />
        </Section>
        <View style={styles.last}>
          <PlainLink text="로그아웃" onClick={askToSignOut} />
          <PlainLink text="회원탈퇴" onClick={askToDeleteAccount} />
          {children}
        </View>
        <Footer screen={EnumAmplitudeReferral.MyMain} />
      </ScrollView>
    </VeskRootView>
  );
}

const styles = StyleSheet.create({
  root: { paddingBottom: 0 },
  last: { paddingVertical: 24, paddingHorizontal: 20 },
});
