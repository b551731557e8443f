import { useState } from "react";
import { StyleSheet, TextInput, View } from "react-native";
import { BtnDeleteSearch, IconSearchMagnifier } from "@/assets/icons/search";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { PressArea } from "@/ui/press/PressArea";

interface VeskSearchBarProps {
  /** The current search text. It is the field's initial value. */
  submitted: string;
  onSubmit: (text: string) => void;
}

/** A search field that searches only on submit, not while the user types. */
export function VeskSearchBar({ submitted, onSubmit }: VeskSearchBarProps) {
  const [text, setText] = useState(submitted);

  function clear() {
    setText("");
    onSubmit("");
  }

  return (
    <View style={styles.field}>
      <IconSearchMagnifier />
      <TextInput
        returnKeyType="search"
        placeholder="상품을 검색하세요."
        placeholderTextColor={colors.context.placeholder}
        value={text}
        onChangeText={setText}
        onSubmitEditing={() => onSubmit(text)}
        style={styles.input}
      />
      {text !== "" && (
        <PressArea label="검색어 지우기" reach={20} onPress={clear}>
          <BtnDeleteSearch />
        </PressArea>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  field: {
    height: 40,
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    marginTop: 16,
    marginHorizontal: 12,
    paddingHorizontal: 10,
    borderRadius: 4,
    backgroundColor: colors.gray.gray200,
  },
  input: { ...fonts.body.m14, flex: 1, minWidth: 0, height: "100%", color: colors.gray.gray900, outlineWidth: 0 },
});
