import { Image as AnimatedImage, StyleSheet, Text } from "react-native";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { ServerImage } from "@/ui/picture/ServerImage";
import { PressArea } from "@/ui/press/PressArea";

interface LineupCardProps {
  name: string;
  uri: string;
  onPress: () => void;
}

/** One lineup in a horizontal row of lineups. */
export function LineupCard({ name, uri, onPress }: LineupCardProps) {
  return (
    <PressArea style={styles.card} onPress={onPress}>
      {uri.includes(".gif") ? (
        <AnimatedImage source={{ uri }} resizeMode="contain" style={styles.picture} />
      ) : (
        <ServerImage source={uri} priority="normal" contentFit="contain" style={styles.picture} />
      )}
      <Text numberOfLines={2} style={styles.name}>
        {name}
      </Text>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  card: { width: 54, alignItems: "center" },
  picture: { width: 40, height: 40 },
  name: { ...fonts.body.l11, marginTop: 6, textAlign: "center", color: colors.gray.gray900 },
});
