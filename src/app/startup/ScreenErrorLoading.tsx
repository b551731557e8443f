import { useAtomValue } from "jotai";
import { StyleSheet, Text, useWindowDimensions, View } from "react-native";
import { ImgBrandLogoBlack } from "@/assets/images/brand";
import { useBlockAndroidBackButton } from "@/navigation/back/useBlockAndroidBackButton";
import { serverlessAppControllerAtom } from "@/state/remoteSwitches/appController";
import { switchPlatform } from "@/state/remoteSwitches/remoteDocument";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { SafeArea } from "@/ui/layout/SafeArea";
import { Spinner } from "@/ui/loading/Spinner";

/** The notice during an outage. The user cannot leave it. */
export function ScreenErrorLoading() {
  const notice = useAtomValue(serverlessAppControllerAtom).serviceErrorNotice?.[switchPlatform];
  const { height } = useWindowDimensions();
  useBlockAndroidBackButton();

  return (
    <SafeArea>
      <View style={[styles.column, { marginTop: height * 0.4 - 30 }]}>
        <ImgBrandLogoBlack width={120} height={30} />
        {notice?.title ? <Text style={styles.title}>{notice.title}</Text> : null}
        {notice?.description ? <Text style={styles.description}>{notice.description}</Text> : null}
        {notice?.spinnerText ? <Text style={styles.spinnerText}>{notice.spinnerText}</Text> : null}
      </View>
      <View style={styles.spinner}>
        <Spinner button />
      </View>
    </SafeArea>
  );
}

const SPINNER_SIZE = 36;
const SHOWN_SPINNER_SIZE = 24;

const styles = StyleSheet.create({
  column: { alignItems: "center", paddingHorizontal: 30 },
  title: { ...fonts.bodyText.medium16, color: colors.gray.gray900, textAlign: "center", marginVertical: 16 },
  description: { ...fonts.bodyText.regular14, color: colors.gray.gray900, textAlign: "center", marginVertical: 16 },
  spinnerText: { ...fonts.bodyText.regular14, color: colors.gray.gray700, textAlign: "center" },
  spinner: {
    alignSelf: "center",
    width: SPINNER_SIZE,
    height: SPINNER_SIZE,
    marginTop: 68 - (SPINNER_SIZE - SHOWN_SPINNER_SIZE) / 2,
    transform: [{ scale: SHOWN_SPINNER_SIZE / SPINNER_SIZE }],
  },
});
