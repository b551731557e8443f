import { StyleSheet, Text, View } from "react-native";
import { colors } from "@/tokens/colors";
import { colors as designColors } from "@/tokens/designColors";
import { appFontStyle } from "@/tokens/designFonts";
import { type FontStyle, fonts, fontsType } from "@/tokens/fonts";

const sample = "명품 중고 Chanel 1,250,000원";

function flatten(tokens: object): [string, string][] {
  return Object.entries(tokens).flatMap(([name, value]): [string, string][] =>
    typeof value === "string" ? [[name, value]] : flatten(value),
  );
}

export function TypeChapter() {
  return (
    <View style={styles.page}>
      {[colors, designColors].map((palette) => (
        <View key={palette === colors ? "colors" : "design"} style={styles.swatches}>
          {flatten(palette).map(([name, color]) => (
            <View key={name + color} style={[styles.swatch, { backgroundColor: color }]} />
          ))}
        </View>
      ))}
      {Object.entries(fontsType).map(([type, fontFamily]) => (
        <Text key={type} style={{ fontFamily, fontSize: 18 }}>{`${type} 오늘의 셀렉션 Édition`}</Text>
      ))}
      {[fonts, appFontStyle].flatMap((table) =>
        Object.entries(table).map(([group, styleOf]) => (
          <View key={group}>
            {Object.entries<FontStyle>(styleOf).map(([key, style]) => (
              <Text key={key} style={style} numberOfLines={1}>{`${group}.${key} ${sample}`}</Text>
            ))}
          </View>
        )),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { padding: 8 },
  swatches: { flexDirection: "row", flexWrap: "wrap", marginBottom: 8 },
  swatch: { width: 24, height: 24, borderWidth: 1, borderColor: "#eee" },
});
