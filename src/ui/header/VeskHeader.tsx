import type { ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";
import { BtnHeaderShareBlack, IconicBack } from "@/assets/icons/header";
import { ImgBrandLogoBlack } from "@/assets/images/brand";
import { colors as designColors } from "@/tokens/designColors";
import { appFontStyle } from "@/tokens/designFonts";
import { useGoBack } from "@/ui/header/useGoBack";
import { PressArea } from "@/ui/press/PressArea";

interface VeskHeaderProps {
  type: "home" | "title" | "screen" | "share";
  title?: string;
  /** The type "screen" shows a back button if this prop is omitted, and nothing if it is undefined or null. */
  leftIcon?: ReactNode;
  rightIcon?: ReactNode;
  onPressLeftIcon?: () => void;
  onPressShareIcon?: () => void;
}

/** The header of newer screens. */
export function VeskHeader(props: VeskHeaderProps) {
  const Content = contents[props.type];
  return (
    <View style={[styles.bar, props.type === "title" && styles.titleBar]}>
      <Content {...props} />
    </View>
  );
}

function HomeContent({ leftIcon, rightIcon }: VeskHeaderProps) {
  return (
    <>
      {leftIcon}
      <View style={styles.logo}>
        <ImgBrandLogoBlack width={72} height={20} />
      </View>
      {rightIcon}
    </>
  );
}

function TitleContent({ title, rightIcon }: VeskHeaderProps) {
  return (
    <>
      <Text style={styles.largeTitle} numberOfLines={1} role="heading">
        {title}
      </Text>
      {rightIcon}
    </>
  );
}

function ScreenContent(props: VeskHeaderProps) {
  return (
    <>
      <View style={styles.left}>{"leftIcon" in props ? props.leftIcon : <BackButton {...props} />}</View>
      <Text style={styles.title} numberOfLines={1} role="heading">
        {props.title}
      </Text>
      <View style={styles.right}>{props.rightIcon}</View>
    </>
  );
}

function ShareContent({ title, onPressLeftIcon, onPressShareIcon }: VeskHeaderProps) {
  const share = (
    <PressArea label="공유하기" reach={10} style={styles.share} onPress={onPressShareIcon}>
      <BtnHeaderShareBlack />
    </PressArea>
  );
  return <ScreenContent type="screen" title={title} onPressLeftIcon={onPressLeftIcon} rightIcon={share} />;
}

function BackButton({ onPressLeftIcon }: VeskHeaderProps) {
  const goBack = useGoBack();
  return (
    <PressArea
      kind="back"
      label="뒤로 가기"
      reach={{ top: 12, right: 20, bottom: 12, left: 16 }}
      onPress={onPressLeftIcon ?? goBack}
    >
      <IconicBack />
    </PressArea>
  );
}

const contents = { home: HomeContent, title: TitleContent, screen: ScreenContent, share: ShareContent };

const styles = StyleSheet.create({
  bar: { flexDirection: "row", alignItems: "center", height: 48, paddingHorizontal: 16 },
  titleBar: { paddingLeft: 20, justifyContent: "space-between" },
  logo: { flex: 1, alignItems: "center" },
  largeTitle: { ...appFontStyle.Headline["24_SemiBold"], color: designColors.Gray[90], flexShrink: 1 },
  left: { flex: 1, alignItems: "flex-start" },
  title: { ...appFontStyle.Body["17_SemiBold"], color: designColors.Gray[90], maxWidth: "70%" },
  right: { flex: 1, alignItems: "flex-end" },
  share: { marginRight: 5 },
});
