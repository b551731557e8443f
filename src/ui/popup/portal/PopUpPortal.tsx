import type { PropsWithChildren } from "react";
import { Modal, StyleSheet, View } from "react-native";
import { HeadingContext, useFirstHeading } from "@/ui/heading/useFirstHeading";
import { useIsScreenInFront } from "@/ui/layout/useIsScreenInFront";
import { KeyboardStickyView } from "@/ui/popup/layer/KeyboardStickyView";
import { useModalBackKey } from "@/ui/popup/useModalBackKey";

interface PopUpPortalProps {
  open: boolean;
  /** Told false by the back key, which does nothing without it. */
  setter?: (open: boolean) => void;
}

/** A popup that its screen owns, and that is hidden while another screen covers it. It dims the window and holds a box in its middle, above the keyboard. */
export function PopUpPortal({ open, setter, children }: PropsWithChildren<PopUpPortalProps>) {
  const isVisible = useIsScreenInFront() && open;
  useModalBackKey(isVisible, () => setter?.(false));
  const { headingId, addHeading } = useFirstHeading();

  return (
    <Modal
      transparent
      aria-label="알림"
      aria-labelledby={headingId}
      statusBarTranslucent
      navigationBarTranslucent
      visible={isVisible}
      animationType="fade"
      onRequestClose={() => setter?.(false)}
    >
      <View style={styles.dim}>
        <KeyboardStickyView style={styles.middle}>
          <HeadingContext value={addHeading}>{children}</HeadingContext>
        </KeyboardStickyView>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  dim: { flex: 1, backgroundColor: "rgba(0, 0, 0, 0.15)" },
  middle: { alignItems: "center", justifyContent: "center" },
});
