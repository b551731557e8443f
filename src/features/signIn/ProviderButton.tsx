import type { ComponentType } from "react";
import { Text, View } from "react-native";
import { IconApple, IconKakao, IconNaver } from "@/assets/icons/signIn";
import { styles } from "@/features/signIn/ModalLogin.styles";
import type { LoginType } from "@/routes/screenParams";
import { colors } from "@/tokens/colors";
import { PressArea } from "@/ui/press/PressArea";

interface ButtonLook {
  label: string;
  backgroundColor: string;
  textColor: string;
  Logo: ComponentType;
}

const looks: Record<LoginType, ButtonLook> = {
  naver: { label: "네이버로 시작하기", backgroundColor: "#5bc451", textColor: colors.white, Logo: IconNaver },
  kakao: { label: "카카오로 시작하기", backgroundColor: "#fee500", textColor: "#191919", Logo: IconKakao },
  apple: { label: "Apple로 로그인", backgroundColor: colors.black, textColor: colors.white, Logo: IconApple },
};

interface ProviderButtonProps {
  provider: LoginType;
  onPress: () => void;
}

export function ProviderButton({ provider, onPress }: ProviderButtonProps) {
  const { label, backgroundColor, textColor, Logo } = looks[provider];
  return (
    <PressArea dims style={[styles.button, { backgroundColor }]} onPress={onPress}>
      <View style={styles.logo}>
        <Logo />
      </View>
      <Text style={[styles.label, { color: textColor }]}>{label}</Text>
    </PressArea>
  );
}

/** Apple's sign-in on Android: a round button below the others. */
export function AppleMarkButton({ onPress }: { onPress: () => void }) {
  return (
    <>
      <View style={styles.or}>
        <View style={styles.orLine} />
        <Text style={styles.orText}>또는</Text>
        <View style={styles.orLine} />
      </View>
      <PressArea dims label={looks.apple.label} style={styles.round} onPress={onPress}>
        <IconApple />
      </PressArea>
    </>
  );
}
