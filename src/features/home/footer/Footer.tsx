import { useAtomValue } from "jotai";
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { EnumAmplitudeReferral } from "@/analytics/values";
import { BtnArrowDropdownDownBlack, BtnArrowDropdownUpBlack } from "@/assets/icons/arrows";
import { ImgBrandLogoBlack } from "@/assets/images/brand";
import { AccordianItemBody } from "@/features/home/footer/AccordianItemBody";
import { legalNotice } from "@/features/home/footer/business";
import { FooterFAQSection } from "@/features/home/footer/FooterFAQSection";
import { SocialButtons } from "@/features/home/footer/SocialButtons";
import { useLinkText } from "@/features/home/footer/useLinkText";
import { versionLine } from "@/features/home/footer/versionLine";
import { serverlessServiceControllerAtom } from "@/state/remoteSwitches/serviceController";
import { colors } from "@/tokens/colors";
import { colors as designColors } from "@/tokens/designColors";
import { PressArea } from "@/ui/press/PressArea";

interface FooterProps {
  /** `HomeMain` on Home, `MyMain` on My Page and in its settings. */
  screen: typeof EnumAmplitudeReferral.HomeMain | typeof EnumAmplitudeReferral.MyMain;
  /** Extra padding at the bottom, for elements that float over the page. */
  roomBelow?: number;
}

const spaceBelow = { [EnumAmplitudeReferral.HomeMain]: 32, [EnumAmplitudeReferral.MyMain]: 88 };

/** The footer with business details, service links and legal notice. */
export function Footer({ screen, roomBelow = 0 }: FooterProps) {
  const [isOpen, setIsOpen] = useState(false);
  const { footerServiceController: links = [] } = useAtomValue(serverlessServiceControllerAtom);
  const openLink = useLinkText(screen);
  const Arrow = isOpen ? BtnArrowDropdownUpBlack : BtnArrowDropdownDownBlack;

  return (
    <>
      {screen === EnumAmplitudeReferral.HomeMain && <FooterFAQSection />}
      <View style={[styles.panel, { paddingBottom: spaceBelow[screen] + roomBelow }]}>
        <View style={styles.title}>
          <ImgBrandLogoBlack width={67} height={20} color={colors.white} />
          <PressArea label="사업자 정보" aria-expanded={isOpen} reach={16} onPress={() => setIsOpen(!isOpen)}>
            <Arrow width={12} color={designColors.Gray[60]} />
          </PressArea>
        </View>
        <AccordianItemBody isOpen={isOpen} screen={screen} />
        <View style={styles.links}>
          {links.map((link) => (
            <PressArea key={link.id} role="link" reach={5} onPress={() => openLink(link)}>
              <Text style={styles.link}>{link.title}</Text>
            </PressArea>
          ))}
        </View>
        <Text style={styles.notice}>{legalNotice}</Text>
        <View style={styles.foot}>
          <Text style={styles.version}>{versionLine()}</Text>
          <SocialButtons screen={screen} />
        </View>
      </View>
    </>
  );
}

const text = { fontFamily: "Pretendard-Regular", fontSize: 11, lineHeight: 17, color: designColors.Gray[60] } as const;

const styles = StyleSheet.create({
  panel: { paddingTop: 32, paddingHorizontal: 24, backgroundColor: designColors.Gray[90] },
  title: { flexDirection: "row", alignItems: "center", gap: 12, marginBottom: 20 },
  links: { flexDirection: "row", flexWrap: "wrap", rowGap: 8, columnGap: 12 },
  link: { fontFamily: "Pretendard-Medium", fontSize: 12, lineHeight: 18, color: designColors.Gray[50] },
  notice: { ...text, marginTop: 12, marginBottom: 32 },
  foot: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  version: text,
});
