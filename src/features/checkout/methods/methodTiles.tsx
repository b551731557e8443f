import { StyleSheet, Text, View } from "react-native";
import { CARD_RATIO, IssuerCard } from "@/assets/icons/payment/IssuerCard";
import { VeskCard } from "@/assets/icons/payment/issuers";
import { IconAdd12 } from "@/assets/icons/photo";
import { PlainText } from "@/features/checkout/blocks";
import type { BrandPayMethod } from "@/state/buying/brandPay";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { screenWidth } from "@/tokens/screenSize";
import { Shimmer } from "@/ui/loading/Shimmer";
import { getBrandPayBanks, getBrandPayCards } from "@/ui/payment/payIcons";
import { PressArea } from "@/ui/press/PressArea";

export const TILE_STEP = screenWidth * 0.75;
export const TILE_WIDTH = TILE_STEP - 10;
export const TILE_HEIGHT = TILE_WIDTH * CARD_RATIO;

const ADD = "카드/계좌 추가";

function nameOf({ cardType, bankType, name }: BrandPayMethod) {
  if (cardType) return `${cardType}카드`;
  return bankType ? `${bankType}은행` : name;
}

export function MethodTile({ method }: { method: BrandPayMethod }) {
  const { cardType, bankType, number } = method;
  const picture = cardType ? getBrandPayCards(cardType) : getBrandPayBanks(bankType);
  const name = nameOf(method);
  return (
    <View accessible role="img" aria-label={`${name} ${number}`}>
      <IssuerCard picture={picture} width={TILE_WIDTH} />
      <Caption title={name} line={number} color={picture.foreground} />
    </View>
  );
}

const skeleton = [{ x: 0, y: 0, width: TILE_WIDTH, height: TILE_HEIGHT, borderRadius: 12 }];

export const MethodTileSkeleton = () => <Shimmer width={TILE_WIDTH} height={TILE_HEIGHT} blocks={skeleton} />;

export function AddMethodTile({ onPress }: { onPress: () => void }) {
  return (
    <PressArea style={styles.add} onPress={onPress}>
      <IconAdd12 width={22} height={22} color={colors.gray.gray700} />
      <PlainText>{ADD}</PlainText>
    </PressArea>
  );
}

/** Replaces the carousel if the buyer has no registered card or bank account. */
export function FirstMethodTile({ onPress }: { onPress: () => void }) {
  return (
    <PressArea label={ADD} style={styles.first} onPress={onPress}>
      <View>
        <IssuerCard picture={VeskCard} width={TILE_STEP} />
        <Caption title="베스크페이" line={`+ ${ADD}`} color={VeskCard.foreground} />
      </View>
    </PressArea>
  );
}

function Caption({ title, line, color }: { title: string; line: string; color: string }) {
  return (
    <View style={styles.caption}>
      <Text style={[fonts.label.bold16, { color }]}>{title}</Text>
      <Text style={[fonts.bodyText.regular13, { color }]}>{line}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  caption: { position: "absolute", left: 24, bottom: 24 },
  first: { height: (TILE_STEP * 207) / 295, justifyContent: "center" },
  add: {
    width: TILE_WIDTH,
    height: TILE_HEIGHT,
    alignItems: "center",
    justifyContent: "center",
    gap: 8,
    borderWidth: 1,
    borderRadius: 12,
    borderStyle: "dashed",
    borderColor: colors.gray.gray500,
  },
});
