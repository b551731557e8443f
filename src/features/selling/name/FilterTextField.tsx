import { useEffect, useRef, useState } from "react";
import { StyleSheet, Text, type TextInput, View } from "react-native";
import { FormInput, ONE_PARAGRAPH } from "@/features/selling/fields/blocks";
import { completeTypedName, getInitialText } from "@/features/selling/name/steps";
import type { ItemNaming } from "@/state/selling/draft";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { toPlainName } from "@/ui/format/text";
import { useUnsentText } from "@/ui/overlay/layer/unsentText";
import { PressArea } from "@/ui/press/PressArea";

const MAX_LENGTH = 40;
const SHEET_OPENING_MS = 200;

const MODEL_HINT =
  "예시) 북토트, 조디백, 발레리나 슈즈, 탱크머스트 등\n정확한 모델명을 모르신다면 모델의 별명이나, 간단한 카테고리로 작성해주시면 됩니다.";
const SIZE_HINT = "선택지에 적절한 사이즈나 종류가 없는 경우 직접 입력해주세요.";

/** The field for a name that is not in the catalogue. */
export function FilterTextField({ picks }: { picks: ItemNaming }) {
  const [initialText] = useState(() => getInitialText(picks));
  const [text, setText] = useState(initialText);
  const input = useRef<TextInput>(null);
  const complete = () => completeTypedName(text);

  useUnsentText(text !== "" && text !== initialText);

  // Some platforms cannot focus the input while the sheet is opening. The caret is controlled only until then.
  const [isOpening, setIsOpening] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => {
      input.current?.focus();
      setIsOpening(false);
    }, SHEET_OPENING_MS);
    return () => clearTimeout(timer);
  }, []);

  return (
    <View style={styles.step}>
      <Text style={styles.hint}>{picks.lineup?.id ? SIZE_HINT : MODEL_HINT}</Text>
      <FormInput
        {...ONE_PARAGRAPH}
        ref={input}
        autoFocus
        autoCorrect
        placeholder="모델명 직접 입력"
        maxLength={MAX_LENGTH}
        value={text}
        selection={isOpening ? { start: text.length, end: text.length } : undefined}
        style={styles.input}
        onChangeText={(typed) => setText(toPlainName(typed))}
        onSubmitEditing={complete}
      />
      <View style={styles.foot}>
        <Text style={[styles.count, text.length === MAX_LENGTH && styles.red]}>{`${text.length}/${MAX_LENGTH}자`}</Text>
        <PressArea reach={30} disabled={!text} onPress={complete}>
          <Text style={[styles.complete, text !== "" && styles.red]}>입력 완료</Text>
        </PressArea>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  step: { paddingHorizontal: 20 },
  hint: { ...fonts.bodyText.regular13, color: colors.gray.gray600 },
  input: { height: 92, textAlignVertical: "top" },
  foot: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", paddingVertical: 16 },
  count: { ...fonts.bodyText.regular13, color: colors.gray.gray500 },
  complete: { ...fonts.label.semiBold15, color: colors.gray.gray500 },
  red: { color: colors.red.red800 },
});
