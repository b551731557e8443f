import { useNavigation } from "@react-navigation/native";
import type { ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";
import { BtnHeaderBackBlack } from "@/assets/icons/header";
import { colors } from "@/tokens/colors";
import { getFontType } from "@/tokens/fonts";
import { PressArea } from "@/ui/press/PressArea";

interface StandAloneHeaderProps {
  title: string;
  /** Drawn in place of the title. */
  renderTitle?: ReactNode;
  borderShown: boolean;
}

export function StandAloneHeader({ title, renderTitle, borderShown }: StandAloneHeaderProps) {
  const navigation = useNavigation();
  const goBack = () => {
    if (navigation.canGoBack()) navigation.goBack();
  };

  return (
    <View style={[styles.bar, borderShown && styles.border]}>
      <PressArea label="뒤로 가기" style={styles.back} onPress={goBack}>
        <BtnHeaderBackBlack />
      </PressArea>
      {renderTitle ?? <TitleText fontType="PRETENDARD">{title}</TitleText>}
    </View>
  );
}

interface TitleTextProps {
  /** The server's name of a typeface. */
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
  bar: { height: 56, alignItems: "center", justifyContent: "center", backgroundColor: colors.white, zIndex: 1 },
  border: { borderBottomWidth: 1, borderBottomColor: colors.gray.gray300 },
  back: {
    position: "absolute",
    left: 0,
    top: 0,
    width: 55,
    height: 55,
    alignItems: "center",
    justifyContent: "center",
  },
  title: { maxWidth: 200, fontSize: 16, lineHeight: 22 },
});
