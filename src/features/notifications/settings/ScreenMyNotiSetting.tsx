import type { PropsWithChildren } from "react";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { CardMyNotiSetting } from "@/features/notifications/settings/CardMyNotiSetting";
import { CardMySystemNotiSetting } from "@/features/notifications/settings/CardMySystemNotiSetting";
import { useScreenMyNotiSetting } from "@/features/notifications/settings/useScreenMyNotiSetting";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { FailureNotice } from "@/ui/failure/FailureNotice";
import { HeaderCommon } from "@/ui/header/HeaderCommon";
import { VeskRootView } from "@/ui/layout/VeskRootView";
import { Spinner } from "@/ui/loading/Spinner";
import { t } from "@/ui/strings/texts";

export function ScreenMyNotiSetting() {
  const { settings, hasFailed, reload, isRefused, askForPermission, hasStyleRow, getUser, openTerms } =
    useScreenMyNotiSetting();
  const row = settings && { settings, disabled: isRefused };
  const termsLink = (
    <Text role="link" style={styles.link} onPress={openTerms}>
      보기
    </Text>
  );

  return (
    <VeskRootView>
      <HeaderCommon title="알림" />
      <ScrollView contentContainerStyle={styles.body}>
        {isRefused && <CardMySystemNotiSetting onPress={askForPermission} />}
        {hasFailed && <FailureNotice message="알림 설정을 불러오지 못했습니다." onRetry={reload} />}
        {!row && !hasFailed && <Spinner button />}
        {row && (
          <View style={isRefused && styles.dimmed}>
            <Group title={t("informational_notification")} description={t("informational_notification_desc")}>
              <CardMyNotiSetting type="CHAT" {...row} />
              <CardMyNotiSetting type="ACTIVITY" {...row} />
              <CardMyNotiSetting type="KEYWORD" {...row} />
              {hasStyleRow && <CardMyNotiSetting type="MOMENT" {...row} />}
            </Group>
            <View style={styles.gap} />
            <Group title={t("advertisement_notification")} description={t("advertisement_notification_desc")}>
              <CardMyNotiSetting type="APP_PUSH" {...row} onSaved={getUser} />
              <CardMyNotiSetting type="MESSAGE" {...row} onSaved={getUser} />
              <CardMyNotiSetting type="EMAIL" {...row} onSaved={getUser} />
              <CardMyNotiSetting type="MARKETING" {...row} link={termsLink} />
            </Group>
          </View>
        )}
      </ScrollView>
    </VeskRootView>
  );
}

function Group({ title, description, children }: PropsWithChildren<{ title: string; description: string }>) {
  return (
    <View style={styles.group}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <Text style={styles.description}>{description}</Text>
      {children}
    </View>
  );
}

const { gray } = colors;

const styles = StyleSheet.create({
  body: { flexGrow: 1 },
  dimmed: { opacity: 0.4 },
  group: { padding: 20, paddingTop: 24, paddingBottom: 12 },
  gap: { height: 8, backgroundColor: gray.gray100 },
  title: { ...fonts.body.b17, color: gray.gray900 },
  description: { ...fonts.body.l13, marginTop: 6, marginBottom: 8, color: gray.gray600 },
  link: { ...fonts.body.l13, color: gray.gray600, textDecorationLine: "underline" },
});
