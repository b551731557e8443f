import type { PropsWithChildren } from "react";
import { StyleSheet, Text, View } from "react-native";
import { BtnArrowMoreBlack } from "@/assets/icons/arrows";
import { appConfig } from "@/config/appConfig";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { PressArea } from "@/ui/press/PressArea";

export function Section({ title, children }: PropsWithChildren<{ title: string }>) {
  return (
    <View style={styles.section}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {children}
    </View>
  );
}

interface LinkProps {
  text: string;
  onClick: () => void;
}

export function AccountLinks({ text, onClick, existIcon = false }: LinkProps & { existIcon?: boolean }) {
  return (
    <PressArea style={styles.row} onPress={() => onClick()}>
      <Text style={styles.label}>{text}</Text>
      {existIcon && <BtnArrowMoreBlack color={colors.gray.gray500} />}
    </PressArea>
  );
}

export function PlainLink({ text, onClick }: LinkProps) {
  return (
    <PressArea style={styles.plain} onPress={() => onClick()}>
      <Text style={styles.plainLabel}>{text}</Text>
    </PressArea>
  );
}

export function VersionLine() {
  return (
    <View style={styles.row}>
      <View>
        <Text style={styles.label}>버전 정보</Text>
        <Text style={styles.version}>{appConfig.APP_VERSION}</Text>
      </View>
    </View>
  );
}

const { gray } = colors;
const styles = StyleSheet.create({
  section: { paddingTop: 28, paddingHorizontal: 20 },
  title: { ...fonts.label.bold17, marginBottom: 4, color: gray.gray900 },
  row: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingVertical: 15,
    borderBottomWidth: 1,
    borderBottomColor: gray.gray200,
  },
  label: { ...fonts.body.l15, color: gray.gray900 },
  version: { ...fonts.body.l12, marginTop: 2, color: gray.gray500 },
  plain: { paddingVertical: 11 },
  plainLabel: { ...fonts.body.l15, color: gray.gray700 },
});
