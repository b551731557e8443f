import type { ComponentType } from "react";
import { Text, View } from "react-native";
import { IconApple, IconKakao, IconNaver } from "@/assets/icons/signIn";
import { styles } from "@/features/signIn/ModalLogin.styles";
import type { LoginType } from "@/routes/screenParams";
import { colors } from "@/tokens/colors";
import { PressArea } from "@/ui/press/PressArea";

interface Look {
  label: string;
  ground: string;
  ink: string;
  Logo: ComponentType;
}

const looks: Record<LoginType, Look> = {
  naver: { label: "네이버로 시작하기", ground: "#5bc451", ink: colors.white, Logo: IconNaver },
  kakao: { label: "카카오로 시작하기", ground: "#fee500", ink: "#191919", Logo: IconKakao },
  apple: { label: "Apple로 로그인", ground: colors.black, ink: colors.white, Logo: IconApple },
};

interface ProviderButtonProps {
  provider: LoginType;
  onPress: () => void;
}

export function ProviderButton({ provider, onPress }: ProviderButtonProps) {
  const { label, ground, ink, Logo } = looks[provider];
  return (
    <PressArea dims style={[styles.button, { backgroundColor: ground }]} onPress={onPress}>
      <View style={styles.logo}>
        <Logo />
      </View>
      <Text style={[styles.label, { color: ink }]}>{label}</Text>
    </PressArea>
  );
}

/** Where Apple's sign-in is one among others: a round mark below the rest. */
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
