/*
 * Shows the two ways of selling as large buttons. Consignment carries a picture and a link to more
 * information, and its handlers log the tap before they open anything. Direct sale passes the
 * press straight to the parent without logging here. Both use the same Button, whose optional
 * props account for the difference in looks.
 */
import { type ReactNode, useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import Animated, { css } from "react-native-reanimated";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { IconicArrowRight2_5 } from "@/assets/icons/arrows";
import { consignmentButton_1 as ConsignmentPicture } from "@/assets/images/selling";
import { EnumScreenNames } from "@/config/screenNames";
import { linkNavigator } from "@/routes/linkNavigator";
import { useFrontNavigation } from "@/routes/useTypeCastedNavigate";
import { colors as designColors } from "@/tokens/designColors";
import { appFontStyle } from "@/tokens/designFonts";
import { PressArea } from "@/ui/press/PressArea";

interface SellButtonSectionProps {
  onPressConsignment: () => void;
  onPressDirect: () => void;
}

export function SellButtonSection({ onPressConsignment, onPressDirect }: SellButtonSectionProps) {
  const { push } = linkNavigator(useFrontNavigation());
  const logEvent = useLogEvent();

  // The parent decides what opens; this component only adds the event. The info link has its own
  // event, so the two kinds of tap can be told apart.
  function openConsignment() {
    logEvent({ event_id: EnumBrazeEventIds.tap_sell_type_consignment_button, type: "consignment" });
    onPressConsignment();
  }

  function openConsignmentInfo() {
    logEvent({ event_id: EnumBrazeEventIds.tap_sell_type_consignment_more_info });
    push(EnumScreenNames.ScreenVeskCommission);
  }

  return (
    <View style={styles.section}>
      <Button
        title="위탁 / 매입 판매"
        description="베스크가 2배 빠르게 대신 판매해드립니다."
        link={{ text: "베스크위탁이란?", onPress: openConsignmentInfo }}
        background={<ConsignmentButtonImage />}
        onPress={openConsignment}
      />
      <Button title="직접 판매" description="베스크에 직접 등록해서 판매하세요." onPress={onPressDirect} />
    </View>
  );
}

/**
 * With link, the content gets extra space at the bottom for it. background is drawn before the
 * title and description, so the texts lie on top of it.
 */
interface ButtonProps {
  title: string;
  description: string;
  link?: { text: string; onPress: () => void };
  background?: ReactNode;
  onPress: () => void;
}

/** The link is placed over the button, not inside it, because a screen reader cannot reach nested buttons. */
function Button({ title, description, link, background, onPress }: ButtonProps) {
  // Pressing shrinks the whole block to 98 %, including the link, because the scale sits on the
  // outer view. A press on the link itself does not change this state, since the link is a sibling
  // of the pressable content.
  const [isPressed, setIsPressed] = useState(false);
  return (
    <Animated.View style={[styles.block, motion.press, { transform: [{ scale: isPressed ? 0.98 : 1 }] }]}>
      <PressArea
        style={[styles.content, link && styles.overLink]}
        onPressIn={() => setIsPressed(true)}
        onPressOut={() => setIsPressed(false)}
        onPress={onPress}
      >
        {background}
        <View style={styles.titleRow}>
          <Text style={styles.title}>{title}</Text>
          <IconicArrowRight2_5 width={10} color={designColors.Gray[90]} />
        </View>
        <Text style={styles.description}>{description}</Text>
      </PressArea>
      {link && (
        <PressArea role="link" reach={5} style={styles.link} onPress={link.onPress}>
          <Text style={styles.linkText}>{link.text}</Text>
        </PressArea>
      )}
    </Animated.View>
  );
}

/**
 * The picture fills the height of the button at its right edge, and its width follows from the
 * aspect ratio: a button 90 high gets a picture 130 wide. The label sits in the picture's top
 * right corner.
 */
function ConsignmentButtonImage() {
  return (
    <View style={styles.picture}>
      <ConsignmentPicture />
      <Text style={styles.recommended}>추천</Text>
    </View>
  );
}

/**
 * overLink and link belong together. The link stands 20 above the bottom edge, and the padding of
 * 68 leaves 48 above that point for the link's text and the gap to the description. If the link
 * grows or moves, change both, or it will cover the description.
 */
const styles = StyleSheet.create({
  section: {
    gap: 12,
    paddingVertical: 32,
    paddingHorizontal: 24,
    borderBottomWidth: 8,
    borderBottomColor: designColors.Gray[20],
  },
  block: { overflow: "hidden", backgroundColor: designColors.Gray[20] },
  content: { gap: 4, padding: 20 },
  overLink: { paddingBottom: 68 },
  titleRow: { flexDirection: "row", alignItems: "center", gap: 6 },
  title: { ...appFontStyle.Title["18_SemiBold"], color: designColors.Gray[90] },
  description: { ...appFontStyle.Body["13_Regular"], color: designColors.Gray[75] },
  link: { position: "absolute", left: 20, bottom: 20 },
  linkText: { ...appFontStyle.Body["13_Medium"], color: designColors.Gray[70], textDecorationLine: "underline" },
  picture: { position: "absolute", top: 0, right: 0, bottom: 0, aspectRatio: 13 / 9 },
  recommended: {
    ...appFontStyle.Caption["11_SemiBold"],
    position: "absolute",
    top: 0,
    right: 0,
    paddingVertical: 3,
    paddingHorizontal: 10,
    color: designColors.BW[0],
    backgroundColor: designColors.Red[50],
  },
});

/**
 * Animates the change of scale over 100 ms; without it the button would jump between the two
 * sizes.
 */
const motion = css.create({ press: { transitionProperty: "transform", transitionDuration: 100 } });
