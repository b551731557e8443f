import { type ReactNode, useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { BtnArrowDropdownDownGray, BtnArrowDropdownUpGray } from "@/assets/icons/arrows";
import type { Statement, StatementLine } from "@/features/selling/estimate/statements";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { PressArea } from "@/ui/press/PressArea";

interface FolderContainerProps {
  title?: string;
  /** Shown before the row, outside the button that expands it. */
  lead?: ReactNode;
  statement: Statement;
}

/** A settlement amount that expands to show its lines. */
export function FolderContainer({ title, lead, statement }: FolderContainerProps) {
  const [isOpen, setIsOpen] = useState(false);
  const Arrow = isOpen ? BtnArrowDropdownUpGray : BtnArrowDropdownDownGray;

  return (
    <View>
      <View style={styles.row}>
        {lead}
        <PressArea aria-expanded={isOpen} style={[styles.row, styles.toggle]} onPress={() => setIsOpen(!isOpen)}>
          <Text style={styles.label}>{title}</Text>
          {statement.isEvent && <SellerCommissionBadge text="이벤트" />}
          <Text style={styles.settlement}>{statement.settlement}</Text>
          <Arrow />
        </PressArea>
      </View>
      {isOpen && (
        <View style={styles.body}>
          {statement.lines.map((line) => (
            <Line key={line.label ?? "last"} {...line} />
          ))}
          {statement.note ? <Text style={styles.note}>{statement.note}</Text> : null}
        </View>
      )}
    </View>
  );
}

function Line({ label, badge, amount, isStruck }: StatementLine) {
  return (
    <View style={styles.row}>
      <Text style={styles.label}>{label}</Text>
      {badge ? <SellerCommissionBadge text={badge} customEvent /> : null}
      <Text style={[styles.amount, isStruck && styles.struck]}>{amount}</Text>
    </View>
  );
}

function SellerCommissionBadge({ text, customEvent = false }: { text: string; customEvent?: boolean }) {
  return <Text style={[styles.badge, customEvent && styles.paleBadge]}>{text}</Text>;
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 6 },
  toggle: { flex: 1, height: 44 },
  label: { ...fonts.bodyText.regular14, flex: 1, color: colors.gray.gray700 },
  settlement: { ...fonts.label.bold15, color: colors.gray.gray900 },
  body: { gap: 6, paddingVertical: 12, borderTopWidth: 1, borderTopColor: colors.gray.gray300 },
  amount: { ...fonts.bodyText.regular14, color: colors.gray.gray900 },
  struck: { color: colors.gray.gray500, textDecorationLine: "line-through" },
  note: { ...fonts.bodyText.regular12, color: colors.gray.gray600 },
  badge: {
    ...fonts.bodyText.medium10,
    paddingVertical: 1,
    paddingHorizontal: 4,
    color: colors.white,
    backgroundColor: colors.red.red800,
  },
  paleBadge: { ...fonts.bodyText.medium11, color: colors.red.red700, backgroundColor: colors.red.red100 },
});
