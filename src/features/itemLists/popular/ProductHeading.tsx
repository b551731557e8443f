import { StyleSheet, Text, View } from "react-native";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { ServerImage } from "@/ui/picture/ServerImage";

interface ProductHeadingProps {
  imageUrl: string;
  brandName: string;
  name: string;
}

export function ProductHeading({ imageUrl, brandName, name }: ProductHeadingProps) {
  return (
    <View style={styles.block}>
      <View style={styles.tile}>
        <ServerImage source={imageUrl} contentFit="contain" style={styles.picture} />
      </View>
      <Text style={styles.brand}>{brandName}</Text>
      <Text numberOfLines={2} style={styles.name}>
        {name}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: "center", paddingHorizontal: 32, paddingBottom: 20 },
  tile: { width: 100, height: 100, alignItems: "center", justifyContent: "center" },
  picture: { width: 84, height: 84, borderRadius: 4 },
  brand: { ...fonts.label.bold15, marginTop: 8, color: colors.gray.gray900 },
  name: { ...fonts.body.l18, marginTop: 2, textAlign: "center", color: colors.gray.gray900 },
});
