/*
 * Shows what the user sees after entering a lucky draw, with a button that turns on marketing
 * notifications and another that leads home. The hook holds the registered flag and the request,
 * and the component only draws them. A press goes through `whenSignedIn`, which receives the plain
 * registration and a variant that also opens the landing screen. The flag changes before the
 * server answers and is taken back if the request fails.
 */
import { useNavigation } from "@react-navigation/native";
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import graphqlClient from "@/api/graphql/client";
import { USER_UPSERT_MARKETING_ACCEPTANCE } from "@/api/graphql/documents/notification";
import { sendError } from "@/api/graphql/errorReports";
import { EnumResolverName } from "@/api/graphql/resolverNames";
import { IconBell, IconCheckedBell } from "@/assets/icons/notices";
import { ImgLucky } from "@/assets/images/illustrations";
import { EnumScreenNames } from "@/config/screenNames";
import { useGetUser, useUserGetUser } from "@/features/session/useGetUser";
import { whenSignedIn } from "@/navigation/whenSignedIn";
import { goToHome, linkNavigator } from "@/routes/linkNavigator";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { userVar } from "@/state/user/session";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { getNowTimeFormatMonth } from "@/ui/format/time";
import { closePopup } from "@/ui/overlay/popup/centerPopup";
import { handleOpenToastMessage } from "@/ui/overlay/toast/toast";
import { PressArea } from "@/ui/press/PressArea";

function useLuckyDrawAlarm() {
  const navigate = useTypeCastedNavigate();
  const { getUser } = useGetUser();
  // Read only for the first render, so a later change of `userVar` does not reach this flag. A
  // missing user or missing acceptance data counts as not registered.
  const [isRegistered, setIsRegistered] = useState(Boolean(userVar()?.marketingAcceptance?.isNotificationEnabled));
  useUserGetUser();

  async function register() {
    // Set before the request starts, so that the button is disabled while the request runs and
    // further presses do not send it again.
    setIsRegistered(true);
    handleOpenToastMessage(`${getNowTimeFormatMonth()}에 이벤트 혜택 알림 수신을 설정하였습니다. (앱 푸시 동의)`);
    try {
      const variables = { upsertUserMarketingAcceptance: { isNotificationEnabled: true } };
      await graphqlClient.mutate({ mutation: USER_UPSERT_MARKETING_ACCEPTANCE, variables });
      // Runs only after the mutation has succeeded, so the user data it asks for can include the
      // new setting.
      await getUser();
    } catch (error) {
      // Makes the button usable again, so the user can retry without opening the popup anew.
      setIsRegistered(false);
      sendError(EnumResolverName.userUpsertMarketingAcceptance, error);
    }
  }

  // Starts the registration without waiting, so the landing screen opens at once. The promise can
  // be dropped because `register` catches the errors of its own requests.
  function registerAndReturn() {
    void register();
    navigate(EnumScreenNames.ScreenLuckyDrawLanding);
  }

  // `register` is handed over as a function and not called here, so no request is sent before
  // `whenSignedIn` runs one of the two callbacks.
  return { isRegistered, register: () => whenSignedIn(register, registerAndReturn) };
}

export function PopupContentLuckDraw() {
  const navigation = useNavigation();
  const { isRegistered, register } = useLuckyDrawAlarm();

  // The popup is closed before the navigation, so that it does not stay open above the home
  // screen.
  function closeAndGoHome() {
    closePopup();
    goToHome(linkNavigator(navigation));
  }

  // The flag picks the icon, the text and the colors, and also disables the button. The mutation
  // sends only `true`, so this popup can turn the notifications on but not off.
  return (
    <View style={styles.content}>
      <Text style={styles.title}>{"응모가 완료되었습니다.\n다음 행운도 놓치지 마세요!"}</Text>
      <Text style={styles.hint}>
        {"럭키드로우는 매주 월요일 낮 12시에 시작합니다.\n알림 설정으로 다음 럭키드로우도 꼭 참여하세요."}
      </Text>
      <ImgLucky width={240} />
      <PressArea disabled={isRegistered} style={[styles.alarm, isRegistered && styles.registered]} onPress={register}>
        {isRegistered ? <IconCheckedBell width={18} color={red.red800} /> : <IconBell width={18} color={white} />}
        <Text style={isRegistered ? styles.registeredText : styles.alarmText}>
          {isRegistered ? "다음 럭키드로우 알림 등록 완료" : "다음 럭키드로우 알림 받기"}
        </Text>
      </PressArea>
      <PressArea style={styles.home} onPress={closeAndGoHome}>
        <Text style={styles.homeText}>홈으로 가기</Text>
      </PressArea>
    </View>
  );
}

/**
 * The component above uses these colors although they are declared below it. This works because
 * its body runs only after the whole module has been evaluated; code at the top level above this
 * line could not read them.
 */
const { gray, red, white } = colors;
const styles = StyleSheet.create({
  content: { alignSelf: "stretch", alignItems: "center" },
  title: { ...fonts.body.b16, textAlign: "center", color: gray.gray900 },
  hint: { ...fonts.body.l13, marginTop: 8, marginBottom: 24, textAlign: "center", color: gray.gray600 },
  alarm: {
    alignSelf: "stretch",
    height: 44,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 6,
    marginTop: 20,
    marginHorizontal: 16,
    backgroundColor: gray.gray900,
  },
  registered: { backgroundColor: red.red100 },
  alarmText: { ...fonts.body.m14, color: white },
  registeredText: { ...fonts.body.b14, color: red.red800 },
  home: { alignSelf: "stretch", paddingTop: 16 },
  homeText: { ...fonts.body.m14, textAlign: "center", color: gray.gray600 },
});
