import { useNavigation } from "@react-navigation/native";
import type { ReactNode } from "react";
import { StyleSheet, Text } from "react-native";
import { colors } from "@/tokens/colors";
import { getFontType } from "@/tokens/fonts";
import { BackBar } from "@/ui/header/BackBar";

interface StandAloneHeaderProps {
  title: string;
  /** Replaces the title. */
  renderTitle?: ReactNode;
  borderShown: boolean;
}

export function StandAloneHeader({ title, renderTitle, borderShown }: StandAloneHeaderProps) {
  const navigation = useNavigation();
  const goBack = () => {
    if (navigation.canGoBack()) navigation.goBack();
  };

  return (
    <BackBar style={[styles.bar, borderShown && styles.border]} onBack={goBack}>
      {renderTitle ?? <TitleText fontType="PRETENDARD">{title}</TitleText>}
    </BackBar>
  );
}

interface TitleTextProps {
  /** The server's name for the font. */
  fontType?: string;
  fontColor?: string;
  children: string;
}

export function TitleText({ fontType, fontColor = colors.gray.gray900, children }: TitleTextProps) {
  return (
    <Text
      role="heading"
      numberOfLines={1}
      style={[styles.title, { fontFamily: getFontType(fontType), color: fontColor }]}
    >
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({
  bar: { zIndex: 1 },
  border: { borderBottomWidth: 1, borderBottomColor: colors.gray.gray300 },
  title: { maxWidth: 200, fontSize: 16, lineHeight: 22 },
});
