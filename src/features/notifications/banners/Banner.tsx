import { useEffect } from "react";
import { Animated, Platform, StyleSheet, Text, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { ImgSymbolPlaceholder } from "@/assets/images/brand";
import { announce } from "@/platform/screenReader";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { useLayerAnimation } from "@/ui/overlay/layer/useLayerAnimation";
import { ServerImage } from "@/ui/picture/ServerImage";
import { PressArea } from "@/ui/press/PressArea";
import { useStableCallback } from "@/ui/timing/useStableCallback";

const SLIDE_MS = 250;
const SHOWN_MS = 4000;
const HEIGHT = 64;
const PICTURE = 48;

interface BannerProps {
  image?: string;
  title?: string;
  body?: string;
  onPress: () => void;
  onClosed: () => void;
}

/** A card that slides in at the top of the window and disappears after `SHOWN_MS`. */
export function Banner({ image, title, body, onPress, onClosed }: BannerProps) {
  const top = Math.max(useSafeAreaInsets().top, 8) + (Platform.OS === "android" ? 20 : 0);
  const { progress, animateOut } = useLayerAnimation(SLIDE_MS);
  const hide = useStableCallback(() => animateOut(onClosed));
  useEffect(() => announce([title, body].filter(Boolean).join(", ")), [title, body]);

  useEffect(() => {
    const timer = setTimeout(hide, SHOWN_MS);
    return () => clearTimeout(timer);
  }, [hide]);

  function press() {
    onClosed();
    onPress();
  }

  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [-top - HEIGHT - 20, 0] });
  return (
    <Animated.View role="status" style={[styles.place, { top, transform: [{ translateY }] }]}>
      <PressArea style={styles.card} onPress={press}>
        {image ? <ServerImage source={image} style={styles.picture} /> : <ImgSymbolPlaceholder width={PICTURE} />}
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.title}>
            {title}
          </Text>
          <Text numberOfLines={1} style={styles.body}>
            {body}
          </Text>
        </View>
      </PressArea>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: { position: "absolute", left: 8, right: 8 },
  card: {
    height: HEIGHT,
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    paddingLeft: 8,
    paddingRight: 16,
    borderRadius: 6,
    backgroundColor: colors.white,
    boxShadow: "0 4px 16px rgba(0, 0, 0, 0.2)",
  },
  picture: { width: PICTURE, height: PICTURE, backgroundColor: colors.gray.gray200 },
  texts: { flex: 1 },
  title: { ...fonts.body.b14, color: colors.gray.gray900 },
  body: { ...fonts.body.l14, color: colors.gray.gray900 },
});
