import type { ComponentType } from "react";
import { StyleSheet, Text, View } from "react-native";
import type { IconProps } from "@/assets/icons/createIcon";
import { BtnHeaderCategory, BtnHeaderMessageBlack, BtnHeaderNotificationBlack } from "@/assets/icons/header";
import { IconSearchMagnifier } from "@/assets/icons/search";
import { useHomeHeader } from "@/features/home/header/useHomeHeader";
import { PressArea } from "@/ui/press/PressArea";
import { colors } from "@/ui/tokens/colors";
import { fonts } from "@/ui/tokens/fonts";

export function HomeHeader() {
  const header = useHomeHeader();

  return (
    <View style={styles.bar}>
      <PressArea role="link" reach={{ top: 2, bottom: 2 }} style={styles.search} onPress={header.onPressSearch}>
        <IconSearchMagnifier />
        <Text numberOfLines={1} style={styles.placeholder}>
          브랜드명, 상품명, 사이즈 검색
        </Text>
      </PressArea>
      <HeaderButton icon={BtnHeaderCategory} label="모델 찾기" onPress={header.onPressCategory} />
      <HeaderButton
        icon={BtnHeaderMessageBlack}
        label="채팅"
        hasNews={header.highlightChatIcon}
        onPress={header.onPressMessage}
      />
      <HeaderButton
        icon={BtnHeaderNotificationBlack}
        label="알림"
        hasNews={header.highlightNotificationIcon}
        onPress={header.onPressNotification}
      />
    </View>
  );
}

interface HeaderButtonProps {
  icon: ComponentType<IconProps>;
  label: string;
  hasNews?: boolean;
  onPress: () => void;
}

function HeaderButton({ icon: Icon, label, hasNews = false, onPress }: HeaderButtonProps) {
  return (
    <PressArea
      label={hasNews ? `${label}, 새 소식 있음` : label}
      reach={{ top: 10, bottom: 10, left: 6, right: 6 }}
      onPress={onPress}
    >
      <Icon />
      {hasNews && <View style={styles.dot} />}
    </PressArea>
  );
}

const styles = StyleSheet.create({
  bar: {
    width: "100%",
    height: 56,
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    paddingHorizontal: 16,
    backgroundColor: colors.white,
  },
  search: {
    flex: 1,
    height: 40,
    marginRight: 8,
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    paddingHorizontal: 10,
    borderRadius: 2,
    backgroundColor: colors.gray.gray200,
  },
  placeholder: { ...fonts.body.m14, flexShrink: 1, color: colors.gray.gray500 },
  dot: {
    position: "absolute",
    top: 0,
    right: 0,
    width: 10,
    height: 10,
    borderRadius: 5,
    backgroundColor: colors.red.red600,
  },
});
