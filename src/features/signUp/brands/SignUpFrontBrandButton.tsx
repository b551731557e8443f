import { StyleSheet, useWindowDimensions } from "react-native";
import { type BrandChoiceProps, useBrandChoice } from "@/features/signUp/brands/useBrandChoice";
import { colors } from "@/tokens/colors";
import { ServerImage } from "@/ui/picture/ServerImage";
import { PressArea } from "@/ui/press/PressArea";

/** The page's margins and the gaps between three circles. */
const MARGINS_AND_GAPS = 100;

export function SignUpFrontBrandButton({ logo, ...choice }: BrandChoiceProps & { logo?: string }) {
  const { name, selected, toggle } = useBrandChoice(choice);
  const size = Math.floor((useWindowDimensions().width - MARGINS_AND_GAPS) / 3);

  return (
    <PressArea
      role="checkbox"
      label={name}
      aria-checked={selected}
      style={[styles.circle, { width: size, height: size, borderRadius: size / 2 }, selected && styles.selected]}
      onPress={toggle}
    >
      <ServerImage source={logo} contentFit="contain" style={styles.logo} />
    </PressArea>
  );
}

const styles = StyleSheet.create({
  circle: {
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 2,
    borderColor: colors.gray.gray200,
    backgroundColor: colors.gray.gray200,
  },
  selected: { borderColor: colors.gray.gray900 },
  logo: { width: 60, height: 60 },
});
