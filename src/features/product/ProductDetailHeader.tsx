import { useNavigation } from "@react-navigation/native";
import { Pressable, StyleSheet, View } from "react-native";
import { BtnHeaderBackBlack } from "@/assets/icons/header";

export function ProductDetailHeader() {
  const navigation = useNavigation();

  return (
    <View style={styles.bar}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="뒤로 가기"
        onPress={() => navigation.goBack()}
        style={styles.button}
      >
        <BtnHeaderBackBlack />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { height: 48, flexDirection: "row", alignItems: "center" },
  button: { width: 48, height: 48, alignItems: "center", justifyContent: "center" },
});
