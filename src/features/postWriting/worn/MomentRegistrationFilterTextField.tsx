import { useState } from "react";
import { StyleSheet, Text, TextInput, View } from "react-native";
import { addTypedModel } from "@/features/postWriting/worn/wornItems";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { toPlainName } from "@/ui/format/text";
import { useUnsentText } from "@/ui/overlay/layer/unsentText";
import { PressArea } from "@/ui/press/PressArea";

const MAX_LENGTH = 40;

/** The field for a model that is not in the catalogue. */
export function MomentRegistrationFilterTextField({ onAdded }: { onAdded: () => void }) {
  const [name, setName] = useState("");
  useUnsentText(name !== "");

  function submit() {
    if (!name) return;
    addTypedModel(name);
    onAdded();
  }

  return (
    <View style={styles.step}>
      <TextInput
        autoFocus
        autoCorrect
        multiline
        blurOnSubmit
        returnKeyType="done"
        aria-label="모델명"
        maxLength={MAX_LENGTH}
        placeholder="모델명을 입력해주세요."
        placeholderTextColor={colors.gray.gray60}
        value={name}
        style={styles.input}
        onChangeText={(text) => setName(toPlainName(text))}
        onSubmitEditing={submit}
      />
      <View style={styles.foot}>
        <Text
          style={[styles.counter, name.length >= MAX_LENGTH && styles.red]}
        >{`${name.length}/${MAX_LENGTH}자`}</Text>
        <PressArea disabled={!name} reach={18} onPress={submit}>
          <Text style={[styles.submit, name !== "" && styles.red]}>입력 완료</Text>
        </PressArea>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  step: { paddingHorizontal: 20 },
  input: {
    ...fonts.title.b22,
    height: 92,
    paddingTop: 16,
    paddingHorizontal: 0,
    outlineWidth: 0,
    textAlignVertical: "top",
    color: colors.gray.gray900,
  },
  foot: { height: 58, flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  counter: { ...fonts.body.l13, color: colors.gray.gray600 },
  submit: { ...fonts.body.b16, color: colors.gray.gray500 },
  red: { color: colors.red.red800 },
});
