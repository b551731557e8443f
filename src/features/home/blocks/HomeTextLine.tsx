import { memo } from "react";
import { StyleSheet, Text, View, type ViewStyle } from "react-native";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import {
  DiscoveryGetDeckResult_Deck_Block_TextLine_Align as Align,
  type DiscoveryGetDeckResult_Deck_Block_TextLine,
  DiscoveryGetDeckResult_Deck_Block_TextLine_FontType as FontType,
} from "@/api/protocol/discovery";
import { BtnArrowMoreMyBlack } from "@/assets/icons/arrows";
import { toRoutableDeepLink } from "@/features/home/blocks/toRoutableDeepLink";
import { useDeepLinkHandle } from "@/navigation/links/useDeepLinkHandle";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { Heading } from "@/ui/heading/Heading";
import { PressArea } from "@/ui/press/PressArea";

type TextLine = DiscoveryGetDeckResult_Deck_Block_TextLine;

interface HomeTextLineProps {
  textLine?: TextLine;
  deepLink?: string;
  blockId?: string;
}

const alignments: Partial<Record<number, ViewStyle["justifyContent"]>> = {
  [Align.LEFT]: "flex-start",
  [Align.CENTER]: "center",
  [Align.RIGHT]: "flex-end",
};

const families: Partial<Record<number, string>> = {
  [FontType.ADDINGTON_CF]: "AddingtonCF-Regular",
  [FontType.NOTO_SERIF]: "NotoSerifKR-SemiBold",
};

const weights: Partial<Record<number, string>> = {
  600: "Pretendard-SemiBold",
  500: "Pretendard-Medium",
  400: "Pretendard-Regular",
};

/** A title with styles from the server, and a link to all items of the section if there is one. */
export const HomeTextLine = memo(function HomeTextLine({ textLine, deepLink, blockId }: HomeTextLineProps) {
  const justifyContent = deepLink ? "space-between" : (alignments[textLine?.align ?? Align.LEFT] ?? "flex-start");

  return (
    <View style={[styles.row, { justifyContent, minHeight: textLine?.height || undefined }]}>
      {textLine?.content ? (
        <Heading numberOfLines={deepLink ? 1 : undefined} style={[styles.text, styleOf(textLine)]}>
          {textLine.content}
        </Heading>
      ) : null}
      {deepLink ? <ShowAll deepLink={deepLink} blockId={blockId} /> : null}
    </View>
  );
});

function styleOf({ fontType, fontWeight, fontSize, fontHexColor, backgroundHexColor, height }: TextLine) {
  return {
    fontFamily: (fontType === FontType.PRETENDARD ? weights[fontWeight] : families[fontType]) ?? "Pretendard-Bold",
    fontSize: fontSize || 16,
    letterSpacing: fontType === FontType.NOTO_SERIF ? -1.6 : undefined,
    lineHeight: height || undefined,
    color: fontHexColor || colors.black,
    backgroundColor: backgroundHexColor?.value || colors.white,
  };
}

function ShowAll({ deepLink, blockId }: { deepLink: string; blockId?: string }) {
  const { routeDeepLink } = useDeepLinkHandle();
  const logEvent = useLogEvent();

  const open = () => {
    logEvent({
      event_id: EnumBrazeEventIds.TapShowAllItems,
      screen: EnumAmplitudeReferral.HomeMain,
      campaign: blockId,
    });
    return routeDeepLink(toRoutableDeepLink(deepLink));
  };

  return (
    <PressArea reach={14} style={styles.showAll} onPress={open}>
      <Text style={styles.showAllText}>전체보기</Text>
      <BtnArrowMoreMyBlack width={14} />
    </PressArea>
  );
}

const styles = StyleSheet.create({
  row: { width: "100%", flexDirection: "row", alignItems: "center", paddingHorizontal: 20, overflow: "hidden" },
  text: { flexShrink: 1 },
  showAll: { width: 58, height: 16, flexDirection: "row", alignItems: "center", justifyContent: "center" },
  showAllText: { ...fonts.body.m12, lineHeight: 16, color: colors.gray.gray900 },
});
