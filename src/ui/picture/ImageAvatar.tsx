import { StyleSheet, View } from "react-native";
import { ImgSymbolPlaceholder } from "@/assets/images/brand";
import { ServerImage } from "@/ui/picture/ServerImage";
import { PressArea } from "@/ui/press/PressArea";

interface ImageAvatarProps {
  /** The diameter. */
  size: number | string;
  imageUri?: string | null;
  onClick?: () => void;
  /** For an image that can change without a new address. */
  noCache?: boolean;
  /** The accessibility label. Without `label` and `onClick`, screen readers ignore the image. */
  label?: string;
}

export function ImageAvatar({ size, imageUri, onClick, noCache = false, label }: ImageAvatarProps) {
  const diameter = Number(size);
  const circle = circleOf(diameter);
  const picture = (
    <>
      {imageUri ? (
        <ServerImage source={imageUri} cachePolicy={noCache ? "none" : "disk"} contentFit="cover" style={circle} />
      ) : (
        <ImgSymbolPlaceholder width={diameter} />
      )}
      <Dimmed size={diameter} />
    </>
  );

  if (!onClick) {
    const meaning = label ? ({ role: "img", "aria-label": label } as const) : { "aria-hidden": true };
    return (
      <View {...meaning} style={[circle, styles.picture]}>
        {picture}
      </View>
    );
  }
  return (
    <PressArea
      label={label ?? "프로필 사진"}
      reach={Math.max(0, 44 - diameter) / 2}
      style={[circle, styles.picture]}
      onPress={onClick}
    >
      {picture}
    </PressArea>
  );
}

const circleOf = (diameter: number) => ({ width: diameter, height: diameter, borderRadius: diameter / 2 });

/** Makes a white image visible on a white page. */
function Dimmed({ size }: { size: number }) {
  return <View pointerEvents="none" style={[styles.dimmed, circleOf(size)]} />;
}

const styles = StyleSheet.create({
  picture: { overflow: "hidden" },
  dimmed: { position: "absolute", left: 0, backgroundColor: "rgba(0, 0, 0, 0.02)" },
});
