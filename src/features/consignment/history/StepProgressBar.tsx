import { StyleSheet, Text, View } from "react-native";
import { colors } from "@/tokens/colors";
import { appFontStyle } from "@/tokens/designFonts";

interface StepProgressBarProps {
  stage: number;
  titles: readonly string[];
}

const DOT = 10;
const RING = 16;
const alignments = ["flex-start", "center", "flex-end"] as const;

function getDotStyle(step: number, stage: number) {
  if (step > stage) return styles.upcoming;
  return step === stage && step > 0 ? styles.current : styles.done;
}

export function StepProgressBar({ stage, titles }: StepProgressBarProps) {
  return (
    <View accessible role="img" aria-label={`진행 단계: ${titles[stage]}`} style={styles.bar}>
      <View style={styles.track}>
        <View style={[styles.line, { width: `${stage * 50}%` }]} />
      </View>
      {titles.map((title, step) => (
        <View key={title} style={[styles.step, { alignItems: alignments[step] }]}>
          <View style={styles.dotArea}>
            <View style={getDotStyle(step, stage)} />
          </View>
          <Text style={step <= stage ? styles.reached : styles.title}>{title}</Text>
        </View>
      ))}
    </View>
  );
}

const green = colors.green.green700;
const disc = (size: number) => ({ width: size, height: size, borderRadius: size / 2 });

const styles = StyleSheet.create({
  bar: { flexDirection: "row", marginTop: 4 },
  track: { position: "absolute", top: RING / 2 - 1, left: 4, right: 4, backgroundColor: colors.gray.gray300 },
  line: { height: 2, backgroundColor: green },
  step: { flex: 1, gap: 6 },
  dotArea: { height: RING, justifyContent: "center" },
  done: { ...disc(DOT), backgroundColor: green },
  current: { ...disc(RING), borderWidth: 4, borderColor: green, backgroundColor: colors.white },
  upcoming: { ...disc(DOT), backgroundColor: colors.gray.gray400 },
  reached: { ...appFontStyle.Body["13_SemiBold"], color: colors.gray.gray900 },
  title: { ...appFontStyle.Body["13_Regular"], color: colors.gray.gray500 },
});
