import { StyleSheet } from "react-native";
import { screenWidth } from "@/tokens/screenSize";
import { AnimatedColorView } from "@/ui/loading/AnimatedColorView";

export function SkeletonCard() {
  return (
    <>
      <AnimatedColorView style={styles.image} />
      <AnimatedColorView style={styles.designer} />
      <AnimatedColorView style={styles.name} />
      <AnimatedColorView style={styles.price} />
    </>
  );
}

const side = screenWidth / 2 - 15;

const styles = StyleSheet.create({
  image: { width: side, height: side },
  designer: { width: "60%", height: 17, marginTop: 8 },
  name: { width: "90%", height: 16, marginTop: 4 },
  price: { width: "50%", height: 17, marginTop: 10 },
});
