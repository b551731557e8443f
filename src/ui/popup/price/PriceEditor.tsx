import { useReactiveVar } from "@apollo/client/react";
import { useEffect, useState } from "react";
import { Animated, StyleSheet, TextInput, View } from "react-native";
import { hideKeyboard } from "@/platform/keyboard";
import { colors } from "@/tokens/colors";
import { keyboardHeightVar } from "@/ui/keyboard/keyboard";
import { CoveringLayer } from "@/ui/popup/layer/CoveringLayer";
import { useAppearance } from "@/ui/popup/layer/useAppearance";
import { cancelPriceEdit, submitPrice } from "@/ui/popup/price/answers";
import { readPrice, writePrice } from "@/ui/popup/price/priceText";
import { BottomSheetTextFieldButtons } from "@/ui/popup/sheet/actions";
import { BottomSheetHeaderGeneral } from "@/ui/popup/sheet/header";
import { PressArea } from "@/ui/press/PressArea";

const SLIDE_MS = 300;
const LONGEST = "₩ 999,999,999,999".length;

interface PriceEditorProps {
  isOpen: boolean;
  /** The price with which one begins. */
  price: number;
  onGone: () => void;
}

export function PriceEditor({ isOpen, price, onGone }: PriceEditorProps) {
  const keyboardHeight = useReactiveVar(keyboardHeightVar) ?? 0;
  const { progress, appear, leave } = useAppearance(SLIDE_MS);
  const [asked, setAsked] = useState(price);
  const [amount, setAmount] = useState(price);
  if (isOpen && asked !== price) {
    setAsked(price);
    setAmount(price);
  }

  useEffect(() => {
    if (isOpen) {
      appear();
      return;
    }
    hideKeyboard();
    leave(onGone);
  }, [isOpen, appear, leave, onGone]);

  const rise = progress.interpolate({ inputRange: [0, 1], outputRange: [200, 0] });

  return (
    <CoveringLayer>
      <Animated.View style={[styles.window, { opacity: progress, paddingBottom: keyboardHeight }]}>
        <PressArea label="닫기" style={styles.beside} onPress={cancelPriceEdit} />
        <Animated.View style={[styles.card, { transform: [{ translateY: rise }] }]}>
          <BottomSheetHeaderGeneral title="가격" subTitle="수정할 가격을 입력해주세요." />
          <View style={styles.fieldArea}>
            <TextInput
              autoFocus
              aria-label="가격"
              inputMode="numeric"
              maxLength={LONGEST}
              value={writePrice(amount)}
              onChangeText={(text) => setAmount(readPrice(text))}
              onSubmitEditing={() => submitPrice(amount)}
              style={styles.field}
            />
            <View style={styles.line} />
          </View>
          <BottomSheetTextFieldButtons
            rightBtnName="수정"
            leftOnPress={cancelPriceEdit}
            rightOnPress={() => submitPrice(amount)}
          />
        </Animated.View>
      </Animated.View>
    </CoveringLayer>
  );
}

const styles = StyleSheet.create({
  window: { ...StyleSheet.absoluteFill, overflow: "hidden", backgroundColor: "rgba(0, 0, 0, 0.15)" },
  beside: { flex: 1 },
  card: {
    paddingTop: 20,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    backgroundColor: colors.white,
  },
  fieldArea: { paddingHorizontal: 20, paddingBottom: 22 },
  field: {
    height: 44,
    marginTop: -12,
    fontFamily: "Pretendard-Regular",
    fontSize: 16,
    color: colors.gray.gray900,
    outlineWidth: 0,
  },
  line: { height: 1, backgroundColor: colors.gray.gray300 },
});
