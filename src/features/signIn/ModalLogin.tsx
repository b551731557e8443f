import { useReactiveVar } from "@apollo/client/react";
import { Platform, Text, useWindowDimensions, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { BtnHeaderCloseBlack } from "@/assets/icons/header";
import { ImgLoginPoint, ImgLoginTooltip } from "@/assets/images/signIn";
import { LogoWrap, styles } from "@/features/signIn/ModalLogin.styles";
import { AppleMarkButton, ProviderButton } from "@/features/signIn/ProviderButton";
import { useModalLogin } from "@/features/signIn/useModalLogin";
import { hasSessionEndedVar } from "@/session/signOut";
import { Heading, HiddenHeading } from "@/ui/heading/Heading";
import type { StackedSheetProps } from "@/ui/overlay/contents";
import { PressArea } from "@/ui/press/PressArea";

const PICTURE_MARGINS = 85;
const BOTTOM_PADDING = 24;

/** The sign-in sheet. If it closes without a sign-in, the pending action waits for the next sign-in. */
export function ModalLogin({ close }: Pick<StackedSheetProps, "close">) {
  const { width } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const hasSessionEnded = useReactiveVar(hasSessionEndedVar);
  const { isKakaoVisible, signInWithNaver, signInWithKakao, signInWithApple } = useModalLogin(close);

  return (
    <View style={[styles.sheet, { paddingBottom: bottom + BOTTOM_PADDING }]}>
      <HiddenHeading>로그인</HiddenHeading>
      <View style={styles.closeRow}>
        <PressArea label="닫기" reach={30} onPress={close()}>
          <BtnHeaderCloseBlack />
        </PressArea>
      </View>
      <LogoWrap>
        <ImgLoginPoint width={width - PICTURE_MARGINS} />
      </LogoWrap>
      {hasSessionEnded ? <SessionEndedNotice /> : <ImgLoginTooltip />}
      <View style={styles.buttons}>
        <ProviderButton provider="naver" onPress={signInWithNaver} />
        {isKakaoVisible && <ProviderButton provider="kakao" onPress={signInWithKakao} />}
        {Platform.OS === "android" ? (
          <AppleMarkButton onPress={signInWithApple} />
        ) : (
          <ProviderButton provider="apple" onPress={signInWithApple} />
        )}
      </View>
    </View>
  );
}

function SessionEndedNotice() {
  return (
    <View style={styles.notice}>
      <Heading style={styles.noticeTitle}>로그인이 만료되었습니다.</Heading>
      <Text style={styles.noticeText}>다시 로그인하면 하던 일을 이어서 할 수 있습니다.</Text>
    </View>
  );
}
