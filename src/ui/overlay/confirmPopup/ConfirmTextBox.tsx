import { useState } from "react";
import { StyleSheet, Text, TextInput, View, type ViewStyle } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { hasNotch } from "@/platform/device";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { screenWidth } from "@/tokens/screenSize";
import { Heading } from "@/ui/heading/Heading";
import { ConfirmBody } from "@/ui/overlay/confirmPopup/ConfirmBody";
import { confirmCloserOf, type EnumPopUpModalCategory, type PopModal } from "@/ui/overlay/confirmPopup/confirmPopup";
import { PopupButton } from "@/ui/overlay/layer/PopupButton";
import { useIsLayerOpen } from "@/ui/overlay/layer/useLayer";

interface BoxOptions {
  /** The box is narrower than the window by this. */
  margins?: number;
  canCancel?: boolean;
  /** Whether to use the font sizes of the lucky draw. */
  isLucky?: boolean;
  box?: ViewStyle;
}

const boxOptions: Partial<Record<EnumPopUpModalCategory, BoxOptions>> = {
  Confirm: { box: { paddingHorizontal: 30 } },
  ConfirmAndCancel: { canCancel: true },
  ConfirmAndCancelInput: { canCancel: true, margins: 80 },
  UploadBrandPay: { canCancel: true },
  ConfirmCancelBlack: { canCancel: true },
  LuckyDrawNotice: { isLucky: true, margins: 60 },
  LuckyDraw: { isLucky: true },
};

interface ConfirmTextBoxProps {
  popModal: PopModal;
  dismiss: () => void;
}

export function ConfirmTextBox({ popModal, dismiss }: ConfirmTextBoxProps) {
  const { category = "None", title, subtitle, onClick, onClickCancel = dismiss } = popModal;
  const { margins = 96, canCancel = false, isLucky = false, box } = boxOptions[category] ?? {};
  const [reason, setReason] = useReason(category);
  const marginTop = useStatusBarMargin();
  const isOpen = useIsLayerOpen();

  return (
    <View style={[styles.box, { width: screenWidth - margins, marginTop }, box]}>
      {title ? (
        <Heading
          key={title}
          style={[styles.title, isLucky && styles.luckyTitle, subtitle === undefined && styles.withoutMargin]}
        >
          {title}
        </Heading>
      ) : null}
      {subtitle ? <Text style={[styles.subtitle, isLucky && fonts.body.l13]}>{subtitle}</Text> : null}
      {category === "ConfirmAndCancelInput" && (
        <TextInput
          multiline
          value={reason}
          onChangeText={setReason}
          placeholder="사유를 입력해 주세요."
          placeholderTextColor={colors.context.placeholder}
          style={styles.reason}
        />
      )}
      <ConfirmBody key={category} category={category} />
      <View style={styles.buttons}>
        {canCancel && (
          <PopupButton
            label={popModal.cancelButtonText ?? "취소"}
            variant="gray100"
            style={styles.button}
            onPress={onClickCancel}
          />
        )}
        <PopupButton
          label={popModal.confirmButtonText ?? "확인"}
          variant={confirmVariants[category] ?? "black"}
          style={category === "LuckyDrawNotice" ? styles.textButton : styles.button}
          onPress={() => onClick?.(reason, () => isOpen() && confirmCloserOf(popModal)())}
        />
      </View>
    </View>
  );
}

const confirmVariants: Partial<Record<EnumPopUpModalCategory, "gray900" | "text">> = {
  LuckyDraw: "gray900",
  LuckyDrawNotice: "text",
};

/** The typed reason. It is reset when another popup opens. */
function useReason(category: EnumPopUpModalCategory) {
  const [typed, setTyped] = useState({ category, reason: "" });
  const reason = typed.category === category ? typed.reason : "";
  return [reason, (next: string) => setTyped({ category, reason: next })] as const;
}

function useStatusBarMargin(): number {
  const { top } = useSafeAreaInsets();
  if (top === 0) return 0;
  return hasNotch() ? top + 44 : top;
}

const { gray, white } = colors;

const styles = StyleSheet.create({
  box: {
    paddingVertical: 30,
    paddingHorizontal: 12,
    alignItems: "center",
    borderRadius: 2,
    backgroundColor: white,
  },
  title: { ...fonts.body.b15, width: "100%", marginBottom: 6, textAlign: "center", color: gray.gray900 },
  luckyTitle: { ...fonts.body.b16, fontFamily: "Pretendard-SemiBold" },
  withoutMargin: { marginBottom: 0 },
  subtitle: { ...fonts.body.l14, flexShrink: 1, textAlign: "center", color: gray.gray800 },
  reason: {
    ...fonts.body.l15,
    width: "100%",
    height: 90,
    marginTop: 16,
    padding: 12,
    borderWidth: 1,
    borderColor: gray.gray400,
    borderRadius: 8,
    textAlignVertical: "top",
    color: gray.gray900,
  },
  buttons: { width: "100%", flexDirection: "row", justifyContent: "center", marginTop: 24 },
  button: { flexShrink: 1, minWidth: 105, minHeight: 44, marginHorizontal: 6, paddingVertical: 8 },
  textButton: { minWidth: 89, marginVertical: -12, marginHorizontal: 6, paddingVertical: 12, paddingHorizontal: 20 },
});
