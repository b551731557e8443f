import type { PropsWithChildren, ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";
import { Section, sectionStyles } from "@/features/orders/cards/Section";
import { CardDeliveryTooltip } from "@/features/orders/progress/CardDeliveryTooltip";
import type { DeliveryStatusStep } from "@/features/orders/progress/steps";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { HiddenText } from "@/ui/heading/Heading";

interface ProgressCardProps {
  /** The name of the transaction type. */
  trade: string;
  steps: readonly DeliveryStatusStep[];
  /** Shown at the end of the title row. */
  action?: ReactNode;
  searchInvoice?: () => void;
}

/** Shows the progress of an order as a row of steps, with the children below. */
export function ProgressCard({ trade, steps, action, searchInvoice, children }: PropsWithChildren<ProgressCardProps>) {
  const current = steps.findLast(({ active }) => active);
  return (
    <Section>
      <View style={styles.titleRow}>
        <Text role="heading" style={sectionStyles.title}>
          진행상황
        </Text>
        <View style={styles.divider} />
        <Text style={styles.trade}>{trade}</Text>
        {action}
      </View>
      <View role="list" aria-label="진행상황" style={styles.steps}>
        {steps.map((step) => (
          <View key={step.label} role="listitem" style={styles.step}>
            <Text numberOfLines={1} style={[styles.label, step.active && styles.reachedLabel]}>
              {step.label}
            </Text>
            <View style={[styles.bar, step.active && styles.reachedBar]}>
              {step === current && <HiddenText>현재 단계</HiddenText>}
            </View>
            <CardDeliveryTooltip item={step} searchInvoice={searchInvoice} />
          </View>
        ))}
      </View>
      {children}
    </Section>
  );
}

const { gray } = colors;
const GAP = 4;

const styles = StyleSheet.create({
  titleRow: { flexDirection: "row", alignItems: "center", gap: 8, zIndex: 1 },
  divider: { width: 1, height: 12, backgroundColor: gray.gray400 },
  trade: { ...fonts.body.m13, flex: 1, color: gray.gray700 },
  steps: { flexDirection: "row", gap: GAP, marginTop: 20 },
  step: { flex: 1, alignItems: "flex-start" },
  // On a narrow phone, the longest label also needs the gap next to its column.
  label: {
    ...fonts.bodyText.medium11,
    alignSelf: "stretch",
    marginRight: -GAP,
    letterSpacing: -0.4,
    color: gray.gray500,
  },
  reachedLabel: { fontFamily: fonts.body.b11.fontFamily, color: gray.gray900 },
  bar: { alignSelf: "stretch", height: 6, marginTop: 6, backgroundColor: gray.gray300 },
  reachedBar: { backgroundColor: colors.black },
});
