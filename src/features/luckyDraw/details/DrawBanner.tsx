import type { PropsWithChildren } from "react";
import { StyleSheet, Text, View } from "react-native";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { screenWidth } from "@/tokens/screenSize";
import { ServerImage } from "@/ui/picture/ServerImage";

/** A draw's picture, with `children` near its bottom edge. */
export function DrawBanner({ source, children }: PropsWithChildren<{ source: string | null }>) {
  return (
    <View style={styles.banner}>
      {source ? <ServerImage source={source} transition={200} style={StyleSheet.absoluteFill} /> : null}
      <View style={styles.foot}>{children}</View>
    </View>
  );
}

export function EndedText() {
  return <Text style={styles.ended}>- 마감된 이벤트입니다 -</Text>;
}

const styles = StyleSheet.create({
  banner: { height: (screenWidth * 2148) / 1125, backgroundColor: "#eeebe7" },
  foot: { position: "absolute", left: 0, right: 0, bottom: 56, alignItems: "center" },
  ended: { ...fonts.label.semiBold20, color: colors.black, opacity: 0.2 },
});
