import { useEffect, useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { EnumBrazeEventIds } from "@/analytics/events";
import { logEvent } from "@/analytics/logEvent";
import { whenSignedIn } from "@/navigation/whenSignedIn";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { readExternalPromotion } from "@/session/externalPromotion";
import { userVar } from "@/state/user/session";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { screenWidth } from "@/tokens/screenSize";
import { handleCloseBottomModal, handleOpenBottomModal } from "@/ui/overlay/bottomModal/bottomModal";
import { ImageWithBackground } from "@/ui/picture/ImageWithBackground";
import { PressArea } from "@/ui/press/PressArea";
import { DAY, HOUR } from "@/ui/timing/durations";

/** One week, plus 9 hours because the server's registration times are 9 hours too early. */
const NEW_USER_MS = 7 * DAY + 9 * HOUR;

/** Shown to users who installed the app through a partner's promotion. Takes new users to the promotion's points. */
export function ModalBottomExternalPromotion() {
  const [promotion] = useState(readExternalPromotion);
  const [ratio, setRatio] = useState(1);
  const navigate = useTypeCastedNavigate();
  const channel = promotion?.channel ?? "";

  useEffect(() => {
    if (promotion) void logEvent({ event_id: EnumBrazeEventIds.view_external_promotion, channel });
  }, [promotion, channel]);

  function openPoints() {
    handleCloseBottomModal();
    if (Date.now() - (userVar()?.createdAt ?? 0) > NEW_USER_MS) return;
    navigate("ScreenMyPoint");
    handleOpenBottomModal("InviteCode");
  }

  function confirm() {
    void logEvent({ event_id: EnumBrazeEventIds.tap_external_promotion_button, channel });
    whenSignedIn(handleCloseBottomModal, openPoints);
  }

  return (
    <View style={styles.sheet}>
      {promotion?.modalImageUrl ? (
        <ImageWithBackground
          source={promotion.modalImageUrl}
          onLoad={({ source }) => setRatio(source.height / source.width)}
          style={{ width: screenWidth, height: screenWidth * ratio }}
        />
      ) : null}
      <PressArea style={styles.button} onPress={confirm}>
        <Text style={styles.label}>확인</Text>
      </PressArea>
    </View>
  );
}

const styles = StyleSheet.create({
  // Moves the image to the top edge of the panel.
  sheet: { marginTop: -20, borderTopLeftRadius: 10, borderTopRightRadius: 10, overflow: "hidden" },
  button: { height: 56, alignItems: "center", justifyContent: "center", backgroundColor: colors.black },
  label: { ...fonts.body.b16, color: colors.white },
});
