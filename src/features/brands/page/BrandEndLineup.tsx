/*
 * Shows a horizontal strip of lineup cards and turns a tapped card into the page's search keyword.
 * The selected category feeds the query's variables, so a new category asks for another set of
 * lineups. The strip holds no selection itself: the choice goes back through `selection`, which
 * the caller owns.
 */
import { useQuery } from "@apollo/client/react";
import { ScrollView, StyleSheet, View } from "react-native";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import { USER_LIST_LINEUP_BY_DESIGNER_ID } from "@/api/graphql/documents/designer";
import type { BrandSelection } from "@/features/brands/page/useBrandSelection";
import { LineupCard } from "@/features/filters/strips/LineupCard";
import { LineupCardListLoading } from "@/features/filters/strips/LineupCardListLoading";
import { hideKeyboard } from "@/platform/keyboard";
import { colors } from "@/tokens/colors";

/** The brand's lineups in the selected category. A tap searches for the lineup's name. Hidden after a failure. */
export function BrandEndLineup({ designerIds, selection }: { designerIds: string[]; selection: BrandSelection }) {
  const { category, chooseKeyword } = selection;
  const logEvent = useLogEvent();
  // Without a selected category the id list is empty, not absent.
  const { data, loading } = useQuery(USER_LIST_LINEUP_BY_DESIGNER_ID, {
    variables: { userListLineupsInput: { designerIds, categoryIds: category?.value ?? [] } },
  });
  // A failed query leaves no data, so it ends as an empty list and takes the same path as a brand
  // without lineups.
  const lineups = data?.userListLineupsByDesigners ?? [];

  // The strip lets cards handle taps while the keyboard is open, so the keyboard has to be closed
  // here.
  function choose(lineup: string) {
    hideKeyboard();
    logEvent({ event_id: EnumBrazeEventIds.TapLineupFilter, screen: EnumAmplitudeReferral.DesignerEndPage, lineup });
    chooseKeyword(lineup);
  }

  // Must come before the check for an empty list: there is no data yet while loading, and the
  // strip would vanish and then push the content below it down.
  if (loading) {
    return (
      <View style={styles.loading}>
        <LineupCardListLoading />
      </View>
    );
  }
  if (lineups.length === 0) return null;

  return (
    <ScrollView
      // Scrolls to the start when the category changes.
      key={category?.id}
      horizontal
      keyboardShouldPersistTaps="handled"
      overScrollMode="never"
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.cards}
    >
      {lineups.map(({ id, name, imageUrl }) => (
        <LineupCard key={id} name={name} uri={imageUrl ?? ""} onPress={() => choose(name ?? "")} />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  /** The height of a strip whose names have two lines. */
  loading: { height: 107, paddingLeft: 16, overflow: "hidden" },
  strip: { flexGrow: 0, borderBottomWidth: 1, borderBottomColor: colors.gray.gray300 },
  cards: { gap: 12, padding: 16 },
});
