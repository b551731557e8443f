import type { ImageProps } from "expo-image";
import { useState } from "react";
import { StyleSheet } from "react-native";
import { colors } from "@/tokens/colors";
import { ServerImage } from "@/ui/picture/ServerImage";

/** An image with a gray background until it is loaded. The background is then removed, for transparent images. */
export function ImageWithBackground({ style, onLoad, ...props }: ImageProps) {
  const [isLoaded, setIsLoaded] = useState(false);
  return (
    <ServerImage
      {...props}
      style={[!isLoaded && styles.background, style]}
      onLoad={(event) => {
        setIsLoaded(true);
        onLoad?.(event);
      }}
    />
  );
}

const styles = StyleSheet.create({ background: { backgroundColor: colors.gray.gray200 } });
