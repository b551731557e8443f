import { Image } from "expo-image";
import { StyleSheet, View } from "react-native";
import { ImgSymbolPlaceholder } from "@/assets/images/brand";
import { PressArea } from "@/ui/press/PressArea";

interface ImageAvatarProps {
  /** The diameter. */
  size: number | string;
  imageUri?: string | null;
  onClick?: () => void;
  /** For a picture that may change under its address. */
  noCache?: boolean;
  /** Whose picture it is, for screen readers. */
  label?: string;
}

export function ImageAvatar({ size, imageUri, onClick, noCache = false, label = "프로필 사진" }: ImageAvatarProps) {
  const diameter = Number(size);
  const circle = circleOf(diameter);
  const missing = Math.max(0, 44 - diameter) / 2;

  return (
    <PressArea
      label={label}
      role={onClick ? "button" : "img"}
      disabled={!onClick}
      reach={onClick ? missing : 0}
      style={[circle, styles.picture]}
      onPress={onClick}
    >
      {imageUri ? (
        <Image source={imageUri} cachePolicy={noCache ? "none" : "disk"} contentFit="cover" style={circle} />
      ) : (
        <ImgSymbolPlaceholder width={diameter} />
      )}
      <Dimmed size={diameter} />
    </PressArea>
  );
}

const circleOf = (diameter: number) => ({ width: diameter, height: diameter, borderRadius: diameter / 2 });

/** Sets a white picture off from a white page. */
export function Dimmed({ size }: { size: number }) {
  return <View pointerEvents="none" style={[styles.dimmed, circleOf(size)]} />;
}

const styles = StyleSheet.create({
  picture: { overflow: "hidden" },
  dimmed: { position: "absolute", left: 0, backgroundColor: "rgba(0, 0, 0, 0.02)" },
});
