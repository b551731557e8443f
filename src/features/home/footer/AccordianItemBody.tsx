import { useEffect, useState } from "react";
import { Animated, StyleSheet, Text, View } from "react-native";
import type { EnumAmplitudeReferral } from "@/analytics/values";
import { buildSettings } from "@/config/appConfig";
import { businessLines } from "@/features/home/footer/business";
import { type ServiceLink, useLinkText } from "@/features/home/footer/useLinkText";
import { colors as designColors } from "@/tokens/designColors";
import { PressArea } from "@/ui/press/PressArea";

const SPACE_BELOW = 24;
const OPENING_MS = 300;

const { privacyPolicy, termsOfService } = buildSettings.documents;
const policies: readonly ServiceLink[] = [
  {
    title: "개인정보처리방침",
    serviceType: "privacy_policy",
    deepLink: `vesk://notion/${privacyPolicy}/개인정보처리방침`,
  },
  { title: "이용약관", serviceType: "terms_of_service", deepLink: `vesk://notion/${termsOfService}/이용약관` },
];

interface AccordianItemBodyProps {
  isOpen: boolean;
  screen: EnumAmplitudeReferral;
}

/** The collapsible business details below the logo. */
export function AccordianItemBody({ isOpen, screen }: AccordianItemBodyProps) {
  const openLink = useLinkText(screen);
  const [height] = useState(() => new Animated.Value(0));
  const [contentHeight, setContentHeight] = useState(0);

  useEffect(() => {
    const toValue = isOpen ? contentHeight + SPACE_BELOW : 0;
    const animation = Animated.timing(height, { toValue, duration: OPENING_MS, useNativeDriver: false });
    animation.start();
    return () => animation.stop();
  }, [isOpen, contentHeight, height]);

  return (
    <Animated.View aria-hidden={!isOpen} style={[styles.window, { height }]}>
      <View style={styles.content} onLayout={({ nativeEvent }) => setContentHeight(nativeEvent.layout.height)}>
        {businessLines.map((line) => (
          <Text key={line} style={styles.line}>
            {line}
          </Text>
        ))}
        <View style={styles.policies}>
          {policies.map((policy) => (
            <PressArea key={policy.title} role="link" reach={8} disabled={!isOpen} onPress={() => openLink(policy)}>
              <Text style={styles.policy}>{policy.title}</Text>
            </PressArea>
          ))}
        </View>
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  window: { overflow: "hidden" },
  content: { position: "absolute", top: 0, left: 0, right: 0 },
  line: { fontFamily: "Pretendard-Regular", fontSize: 12, lineHeight: 19, color: designColors.Gray[60] },
  policies: { flexDirection: "row", gap: 12, marginTop: 24 },
  policy: { fontFamily: "Pretendard-SemiBold", fontSize: 12, lineHeight: 18, color: designColors.Gray[50] },
});
