import { memo } from "react";
import { StyleSheet, Text, View } from "react-native";
import { EnumAmplitudeReferral } from "@/analytics/values";
import { DeckList } from "@/features/home/deck/DeckList";
import { type HomeBodyProps, useHomeBody } from "@/features/home/deck/useHomeBody";
import { HomeUnreachable } from "@/features/home/HomeUnreachable";
import { HomeLoading } from "@/features/home/loading/HomeLoading";
import { isMainDeck } from "@/state/slices/homeDecks";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { OnDemand } from "@/ui/onDemand/OnDemand";
import { retryForever } from "@/ui/onDemand/retryStrategies";

const loadFooter = () => import("@/features/home/footer/Footer").then((module) => module.Footer);
const mainFooter = (
  <OnDemand retryStrategy={retryForever} load={loadFooter} contentProps={{ screen: EnumAmplitudeReferral.HomeMain }} />
);

export const HomeBody = memo(function HomeBody(props: HomeBodyProps) {
  const { deck } = props;
  const { isFocusedPage, isFocusedOrAdjacent, hasFailed, isLoaded, load, options, homeBodyFlatListRef, ...list } =
    useHomeBody(props);

  if (hasFailed) return <HomeUnreachable onRetry={load} />;
  if (!isLoaded) return isFocusedOrAdjacent && <HomeLoading isStatic={!isFocusedPage} />;
  if (deck.blocks.length === 0) return <ComingSoon />;
  return (
    <DeckList
      ref={homeBodyFlatListRef}
      blocks={deck.blocks}
      options={options}
      footer={isMainDeck(deck) ? mainFooter : undefined}
      {...list}
    />
  );
});

function ComingSoon() {
  return (
    <View style={styles.empty}>
      <Text style={styles.title}>곧 새로운 이야기로 찾아올게요.</Text>
      <Text style={styles.message}>조금만 기다려 주세요.</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  empty: { flex: 1, alignItems: "center", justifyContent: "center", gap: 6 },
  title: { ...fonts.body.b16, color: colors.gray.gray900 },
  message: { ...fonts.body.m14, color: colors.gray.gray600 },
});
