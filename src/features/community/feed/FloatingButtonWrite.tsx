import { useNavigation } from "@react-navigation/native";
import { useAtomValue } from "jotai";
import { StyleSheet, Text } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import { IconAdd12 } from "@/assets/icons/photo";
import { EnumScreenNames, type ScreenName } from "@/config/screenNames";
import { useMomentCheckAvailableUpsertPostAndComment } from "@/features/community/service/permissions";
import { resumeWork } from "@/navigation/unfinished/openWork";
import { whenSignedIn } from "@/navigation/whenSignedIn";
import { linkNavigator } from "@/routes/linkNavigator";
import { serverlessServiceControllerAtom } from "@/state/remoteSwitches/serviceController";
import { BOTTOM_TAB_HEIGHT } from "@/tokens/bottomTabSize";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { useWatchScreen } from "@/ui/overlay/layer/useWatchScreen";
import { PressArea } from "@/ui/press/PressArea";
import { useTapGuard } from "@/ui/timing/useTapGuard";

/** Starts a new post. Each of its two screens has a remote switch that can hide it. */
export function FloatingButtonWrite({ screen }: { screen: ScreenName }) {
  const { momentAddBtn } = useAtomValue(serverlessServiceControllerAtom);
  const { bottom } = useSafeAreaInsets();
  const write = useWritePost();

  const switches: Partial<Record<ScreenName, boolean>> = {
    ScreenMoment: Boolean(momentAddBtn?.momentScreen),
    ScreenMy: Boolean(momentAddBtn?.myScreen),
  };
  if (switches[screen] === false) return null;

  return (
    <PressArea style={[styles.button, { bottom: bottom + 20 + BOTTOM_TAB_HEIGHT }]} onPress={write}>
      <IconAdd12 color={colors.white} strokeWidth={0.4} />
      <Text style={styles.text}>글쓰기</Text>
    </PressArea>
  );
}

function useWritePost() {
  const navigation = useNavigation();
  const logEvent = useLogEvent();
  const guard = useTapGuard();
  const watchScreen = useWatchScreen();
  const { checkAvailableUpsertPostAndComment } = useMomentCheckAvailableUpsertPostAndComment();

  async function openGallery() {
    const isStillInFront = watchScreen();
    const mayWrite = await checkAvailableUpsertPostAndComment();
    if (!mayWrite || !isStillInFront() || resumeWork("post", navigation)) return;
    linkNavigator(navigation).push(EnumScreenNames.ScreenMomentImageGallery);
  }

  return () => {
    logEvent({ event_id: EnumBrazeEventIds.TapMomentUpload, screen: EnumAmplitudeReferral.MomentHome });
    guard(() => whenSignedIn(openGallery));
  };
}

const styles = StyleSheet.create({
  button: {
    position: "absolute",
    right: 12,
    height: 44,
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    paddingHorizontal: 16,
    borderRadius: 22,
    backgroundColor: colors.gray.gray900,
    boxShadow: "0 2px 8px rgba(0, 0, 0, 0.2)",
  },
  text: { ...fonts.label.semiBold15, color: colors.white },
});
