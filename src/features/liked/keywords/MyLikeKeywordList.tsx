import { useReactiveVar } from "@apollo/client/react";
import { memo } from "react";
import { ScrollView, StyleSheet, Text } from "react-native";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { useOpenKeywordSetting } from "@/features/liked/keywords/keywordFeed";
import { keywordListVar, selectedKeywordsVar } from "@/state/messages/notifications";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { toggled } from "@/ui/list/arrays";
import { PressArea } from "@/ui/press/PressArea";

function toggle(keyword: string) {
  const chosen = selectedKeywordsVar();
  selectedKeywordsVar(toggled(chosen, keyword));
}

/** The user's keywords as chips that filter the items. */
export const MyLikeKeywordList = memo(function MyLikeKeywordList() {
  const keywords = useReactiveVar(keywordListVar);
  const chosen = useReactiveVar(selectedKeywordsVar);

  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.chips}
    >
      <ContentUserKeywordInputPlanB />
      {keywords.map((keyword) => (
        <CardKeywordContainer key={keyword} keyword={keyword} active={chosen.includes(keyword)} />
      ))}
    </ScrollView>
  );
});

function CardKeywordContainer({ keyword, active }: { keyword: string; active: boolean }) {
  return (
    <PressArea
      role="checkbox"
      aria-checked={active}
      style={[styles.chip, active && styles.chosen]}
      onPress={() => toggle(keyword)}
    >
      <Text style={[styles.word, active && styles.chosenWord]}>{keyword}</Text>
    </PressArea>
  );
}

function ContentUserKeywordInputPlanB() {
  const logEvent = useLogEvent();
  const openSetting = useOpenKeywordSetting();

  function add() {
    logEvent({ event_id: EnumBrazeEventIds.TapMyWishSettings });
    openSetting();
  }

  return (
    <PressArea style={[styles.chip, styles.add]} onPress={add}>
      <Text style={styles.addWord}>+ 추가</Text>
    </PressArea>
  );
}

const { gray } = colors;
const styles = StyleSheet.create({
  row: { flexGrow: 0, flexShrink: 0 },
  chips: { gap: 6, paddingHorizontal: 20, paddingBottom: 14 },
  chip: {
    height: 34,
    justifyContent: "center",
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: gray.gray300,
  },
  chosen: { borderColor: gray.gray900, backgroundColor: gray.gray900 },
  add: { borderStyle: "dashed", borderColor: gray.gray500 },
  word: { ...fonts.body.m14, color: gray.gray800 },
  chosenWord: { color: colors.white },
  addWord: { ...fonts.label.semiBold14, color: gray.gray600 },
});
