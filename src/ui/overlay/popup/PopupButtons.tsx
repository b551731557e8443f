/*
 * Draws the buttons below a popup and decides who closes it. Without an `action`, the right button
 * closes like the left one, through the `close` of `Popup`. With an `action`, the popup stays open
 * until the action calls the function it receives.
 */
import { StyleSheet, View } from "react-native";
import { PopupButton } from "@/ui/overlay/layer/PopupButton";
import { useIsLayerOpen } from "@/ui/overlay/layer/useLayer";
import { closerOf, type PopupPayload } from "@/ui/overlay/popup/centerPopup";

const withCancel: ReadonlySet<PopupPayload["category"]> = new Set(["Cancel", "Input", "ContentAndCancel"]);

interface PopupButtonsProps {
  payload: PopupPayload;
  close: () => void;
}

export function PopupButtons({ payload, close }: PopupButtonsProps) {
  const { category, action, isSingleButton, buttonHidden, btnFullWidth } = payload;
  // An empty `okText` also gives the default label.
  const okText = payload.okText || "확인";
  const isOpen = useIsLayerOpen();
  // Does nothing if the user has pressed "취소" during the action.
  const closeAfterAction = () => isOpen() && closerOf(payload)();
  // The function given to `action` changes `popupVar` directly, so it runs neither the fade of
  // `close` nor `cancelAction`.
  const confirm = () => (action ? action(closeAfterAction) : close());

  if (isSingleButton) {
    // Longer labels get less padding: "확인" has 2 characters and gets 40, a label of 5 gets 20.
    const paddingHorizontal = okText.length >= 5 ? 20 : 40;
    return (
      <View style={styles.row}>
        <PopupButton
          label={okText}
          variant="gray900"
          style={[styles.single, { paddingHorizontal }]}
          onPress={confirm}
        />
      </View>
    );
  }
  // Has no effect on a single button, which has been returned above.
  if (buttonHidden) return null;
  return (
    <View style={styles.row}>
      {(btnFullWidth || withCancel.has(category)) && (
        <PopupButton label={payload.cancelText || "취소"} variant="gray200" style={styles.share} onPress={close} />
      )}
      <PopupButton label={okText} variant="black" style={styles.share} onPress={confirm} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { width: "100%", flexDirection: "row", justifyContent: "center", gap: 8, marginTop: 24 },
  single: { paddingVertical: 12 },
  share: { flex: 1, height: 44 },
});
