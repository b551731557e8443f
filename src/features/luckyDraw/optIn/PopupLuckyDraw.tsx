import { StyleSheet, View } from "react-native";
import { ImgLuckydrawPlaceholder240 } from "@/assets/images/events";
import { NextDrawButton } from "@/features/luckyDraw/optIn/NextDrawButton";
import { useNextDrawNotice } from "@/features/luckyDraw/optIn/useNextDrawNotice";
import { useUserGetUser } from "@/features/session/useGetUser";
import { screenWidth } from "@/tokens/screenSize";

/** The content of the popup that offers a notification about the next draw. */
export function PopupLuckyDraw() {
  useUserGetUser();
  const { isRegistered, handleNoticeLuckyDraw } = useNextDrawNotice();

  return (
    <View style={styles.body}>
      <ImgLuckydrawPlaceholder240 width={screenWidth - 130} />
      <NextDrawButton isRegistered={isRegistered} onPress={handleNoticeLuckyDraw} />
    </View>
  );
}

const styles = StyleSheet.create({ body: { alignSelf: "center", gap: 8, marginTop: 16 } });
