import { useReactiveVar } from "@apollo/client/react";
import { useState } from "react";
import { Pressable, StyleSheet, Text, useWindowDimensions, View } from "react-native";
import { usePopupFront } from "@/features/startupPopups/front/usePopupFront";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { isWide } from "@/tokens/screenSize";
import { modalVar } from "@/ui/overlay/confirmPopup/confirmPopup";
import { ImageWithBackground } from "@/ui/picture/ImageWithBackground";
import { PressArea } from "@/ui/press/PressArea";

/** The front banner: a picture with a link, and one or two buttons below it. */
export function PopupFront() {
  const { popModal } = useReactiveVar(modalVar);
  const { openLink, ...buttons } = usePopupFront(popModal);
  const window = useWindowDimensions();
  const width = isWide(window.width) ? 360 : window.width - 70;
  const [aspectRatio, setAspectRatio] = useState(0.8);
  if (!popModal.imageUrl) return null;

  return (
    <View style={styles.column}>
      <ImageWithBackground
        source={popModal.imageUrl}
        style={{ width, aspectRatio }}
        onLoad={({ source }) => setAspectRatio(source.width / source.height)}
      />
      <DeepLinkButtonComponent onPress={openLink} />
      <ButtonContainerComponent {...buttons} width={width} />
    </View>
  );
}

/** An invisible link over the button that is part of the picture. */
function DeepLinkButtonComponent({ onPress }: { onPress: () => void }) {
  const width = useWindowDimensions().width - 176;
  return <Pressable role="link" aria-label="자세히 보기" style={[styles.link, { width }]} onPress={onPress} />;
}

type BarProps = Omit<ReturnType<typeof usePopupFront>, "openLink"> & { width: number };

function ButtonContainerComponent({ canHide, hideText, closeText, close, hide, width }: BarProps) {
  return (
    <View style={[styles.bar, { width }]}>
      {canHide && <BarButton label={hideText} onPress={hide} />}
      {canHide && <View style={styles.line} />}
      <BarButton label={closeText} onPress={close} />
    </View>
  );
}

function BarButton({ label, onPress }: { label: string; onPress: () => void }) {
  return (
    <PressArea style={styles.button} onPress={onPress}>
      <Text style={styles.label}>{label}</Text>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: "center" },
  link: { position: "absolute", bottom: 72, height: 74 },
  bar: { flexDirection: "row", height: 48, backgroundColor: colors.white },
  button: { flex: 1, alignItems: "center", justifyContent: "center" },
  line: { width: 1, backgroundColor: colors.gray.gray300 },
  label: { ...fonts.body.l14, color: colors.gray.gray700 },
});
