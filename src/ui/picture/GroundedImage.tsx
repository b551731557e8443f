import { Image, type ImageProps } from "expo-image";
import { useState } from "react";
import { StyleSheet } from "react-native";
import { colors } from "@/tokens/colors";

/** A picture that has a ground until it has come. Afterwards what is transparent in it stays so. */
export function GroundedImage({ style, onLoad, ...props }: ImageProps) {
  const [hasCome, setHasCome] = useState(false);
  return (
    <Image
      {...props}
      style={[!hasCome && styles.ground, style]}
      onLoad={(event) => {
        setHasCome(true);
        onLoad?.(event);
      }}
    />
  );
}

const styles = StyleSheet.create({ ground: { backgroundColor: colors.gray.gray200 } });
