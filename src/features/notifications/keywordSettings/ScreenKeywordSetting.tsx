import { useReactiveVar } from "@apollo/client/react";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { KeywordInput } from "@/features/notifications/keywordSettings/KeywordInput";
import { KeywordRow } from "@/features/notifications/keywordSettings/KeywordRow";
import { useScreenKeywordSetting } from "@/features/notifications/keywordSettings/useScreenKeywordSetting";
import { useRouteParam } from "@/routes/useRouteParam";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { screenHeight } from "@/tokens/screenSize";
import { FailureNotice } from "@/ui/failure/FailureNotice";
import { HeaderCommon } from "@/ui/header/HeaderCommon";
import { keyboardHeightVar } from "@/ui/keyboard/keyboard";
import { Placeholder } from "@/ui/layout/Placeholder";
import { VeskRootView } from "@/ui/layout/VeskRootView";
import { PressArea } from "@/ui/press/PressArea";

export function ScreenKeywordSetting() {
  const { listTitle = "키워드 알림 설정" } = useRouteParam("ScreenKeywordSetting") ?? {};
  const { keywords, hasFailed, reload, text, setText, add, switchAlert, remove, askToClear } =
    useScreenKeywordSetting();
  const keyboardHeight = useReactiveVar(keyboardHeightVar);

  return (
    <VeskRootView>
      <HeaderCommon title={listTitle} />
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingBottom: keyboardHeight ? keyboardHeight + 70 : 20 }}
      >
        <KeywordInput text={text} onChange={setText} onSubmit={add} />
        <View style={styles.section}>
          <Text role="heading" style={styles.heading}>
            등록한 관심 키워드 <Text style={styles.count}>{keywords?.length}</Text>
          </Text>
          {keywords?.length ? (
            <PressArea reach={12} onPress={askToClear}>
              <Text style={styles.clear}>전체삭제</Text>
            </PressArea>
          ) : null}
        </View>
        {keywords?.map((entry) => (
          <KeywordRow key={entry.id} entry={entry} onSwitchAlert={switchAlert} onRemove={remove} />
        ))}
        {keywords?.length === 0 && (
          <View style={styles.empty}>
            <Placeholder message="등록된 관심 키워드가 없습니다." />
          </View>
        )}
        {hasFailed && (
          <FailureNotice message="관심 키워드를 불러오지 못했습니다." onRetry={reload} style={styles.empty} />
        )}
      </ScrollView>
    </VeskRootView>
  );
}

const { gray, red } = colors;

const styles = StyleSheet.create({
  section: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    padding: 20,
    paddingBottom: 8,
    borderTopWidth: 8,
    borderTopColor: gray.gray100,
  },
  heading: { ...fonts.body.b16, color: gray.gray900 },
  count: { color: red.red800 },
  clear: { ...fonts.body.l13, color: gray.gray600, textDecorationLine: "underline" },
  empty: { height: screenHeight / 2 },
});
