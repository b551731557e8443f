import type { ComponentType } from "react";
import { memo } from "react";
import { StyleSheet, Text, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { BtnArrowMoreBlack } from "@/assets/icons/arrows";
import type { IconProps } from "@/assets/icons/createIcon";
import { IconLocation } from "@/assets/icons/things";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { screenWidth } from "@/tokens/screenSize";
import { PressArea } from "@/ui/press/PressArea";

/** A narrower phone has no room for the icon next to the longest title. */
const HAS_ROOM_FOR_ICON = screenWidth >= 390;

interface FloatingButtonDirectAlarmProps {
  icon?: ComponentType<IconProps>;
  title: string;
  description: string;
  onClick: () => void;
  /** True on My page, which has no buttons below. */
  screenMy?: boolean;
}

/** A floating notice at the bottom of a screen for an order that needs an action, such as a direct trade. */
export const FloatingButtonDirectAlarm = memo(function FloatingButtonDirectAlarm(
  props: FloatingButtonDirectAlarmProps,
) {
  const { icon: Icon = IconLocation, title, description, onClick, screenMy = false } = props;
  const { bottom } = useSafeAreaInsets();
  return (
    <View pointerEvents="box-none" style={[styles.place, { bottom: bottom + (screenMy ? 53 : 77) }]}>
      <PressArea style={styles.notice} onPress={onClick}>
        {HAS_ROOM_FOR_ICON && (
          <View style={styles.icon}>
            <Icon width={20} color={colors.white} />
          </View>
        )}
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.title}>
            {title}
          </Text>
          <Text numberOfLines={1} style={styles.description}>
            {description}
          </Text>
        </View>
        <BtnArrowMoreBlack color={colors.white} />
      </PressArea>
    </View>
  );
});

const styles = StyleSheet.create({
  place: { position: "absolute", left: 0, right: 0, alignItems: "center" },
  notice: {
    width: screenWidth - 40,
    height: 60,
    marginBottom: 18,
    paddingHorizontal: 14,
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    borderRadius: 2,
    backgroundColor: colors.green.green700,
  },
  icon: {
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "rgba(255, 255, 255, 0.2)",
  },
  texts: { flex: 1 },
  title: { ...fonts.label.bold14, color: colors.white },
  description: { ...fonts.bodyText.regular12, color: colors.white },
});
