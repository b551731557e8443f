import { StyleSheet, Text, TextInput, View } from "react-native";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { PressArea } from "@/ui/press/PressArea";

interface KeywordInputProps {
  text: string;
  onChange: (text: string) => void;
  onSubmit: () => void;
}

export function KeywordInput({ text, onChange, onSubmit }: KeywordInputProps) {
  const isBlank = text.trim() === "";

  return (
    <View style={styles.block}>
      <View style={styles.row}>
        <TextInput
          placeholder="키워드를 입력해주세요."
          placeholderTextColor={colors.context.placeholder}
          enterKeyHint="done"
          submitBehavior="submit"
          value={text}
          onChangeText={onChange}
          onSubmitEditing={onSubmit}
          style={styles.field}
        />
        <PressArea disabled={isBlank} reach={12} onPress={onSubmit}>
          <Text style={[styles.submit, isBlank && styles.pale]}>등록</Text>
        </PressArea>
      </View>
      <Text style={styles.note}>브랜드, 제품명, 사이즈 등을 키워드로 등록할 수 있습니다.</Text>
    </View>
  );
}

const { gray } = colors;

const styles = StyleSheet.create({
  block: { gap: 10, padding: 20, paddingTop: 12 },
  row: { flexDirection: "row", alignItems: "center", gap: 16, borderBottomWidth: 1, borderBottomColor: gray.gray900 },
  field: {
    flex: 1,
    minWidth: 0,
    height: 48,
    fontFamily: "Pretendard-Regular",
    fontSize: 16,
    color: gray.gray900,
    outlineWidth: 0,
  },
  submit: { ...fonts.body.b15, color: gray.gray900 },
  pale: { color: gray.gray500 },
  note: { ...fonts.body.l13, color: gray.gray600 },
});
