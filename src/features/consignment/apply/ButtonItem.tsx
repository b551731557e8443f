import { StyleSheet, Text, View } from "react-native";
import type { Picture } from "@/assets/images/consignment/createPicture";
import { colors as designColors } from "@/tokens/designColors";
import { appFontStyle } from "@/tokens/designFonts";
import { PressArea } from "@/ui/press/PressArea";

interface ButtonItemProps {
  title: string;
  descripttion: string;
  image: Picture;
  /** The text of a badge next to the title. */
  eventText?: string;
  /** The text of a link below the description. Pressing it does not select the item. */
  underLineButton?: string;
  onPressUnderLineButton?: () => void;
  selected: boolean;
  onPressItem: () => void;
}

/** One application method to select. */
export function ButtonItem(props: ButtonItemProps) {
  const { title, descripttion, image: Image, eventText, underLineButton, selected } = props;
  return (
    <PressArea role="radio" aria-checked={selected} style={styles.card} onPress={props.onPressItem}>
      <View style={styles.words}>
        <View style={styles.titleLine}>
          <Text style={styles.title}>{title}</Text>
          {eventText && <Text style={styles.event}>{eventText}</Text>}
        </View>
        <Text style={styles.description}>{descripttion}</Text>
        {underLineButton && (
          <PressArea role="link" reach={6} style={styles.link} onPress={props.onPressUnderLineButton}>
            <Text style={styles.linkText}>{underLineButton}</Text>
          </PressArea>
        )}
      </View>
      <Image />
      <View style={[styles.border, selected && styles.chosenBorder]} />
    </PressArea>
  );
}

const { Gray, Red, BW } = designColors;

const styles = StyleSheet.create({
  card: { height: 96, flexDirection: "row", alignItems: "center" },
  border: { ...StyleSheet.absoluteFill, borderWidth: 1, borderColor: Gray[40], pointerEvents: "none" },
  chosenBorder: { borderWidth: 1.2, borderColor: BW[100] },
  words: { flex: 1, gap: 3, paddingLeft: 16, paddingRight: 4 },
  titleLine: { flexDirection: "row", alignItems: "center", gap: 6 },
  title: { ...appFontStyle.Body["16_SemiBold"], color: Gray[90] },
  event: {
    ...appFontStyle.Caption["10_SemiBold"],
    paddingVertical: 2,
    paddingHorizontal: 5,
    color: Red[50],
    backgroundColor: Red[10],
  },
  description: { ...appFontStyle.Body["13_Regular"], color: Gray[75] },
  link: { alignSelf: "flex-start" },
  linkText: { ...appFontStyle.Caption["12_Medium"], color: Gray[70], textDecorationLine: "underline" },
});
