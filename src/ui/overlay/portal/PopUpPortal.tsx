import type { PropsWithChildren } from "react";
import { Modal, StyleSheet, View } from "react-native";
import { HeadingContext, useFirstHeading } from "@/ui/heading/useFirstHeading";
import { useIsScreenFocused } from "@/ui/layout/useIsScreenFocused";
import { KeyboardStickyView } from "@/ui/overlay/layer/KeyboardStickyView";
import { useModalBackKey } from "@/ui/overlay/layer/useModalBackKey";

interface PopUpPortalProps {
  open: boolean;
  /** The back key calls this with false. */
  setter?: (open: boolean) => void;
}

/**
 * A centered popup whose state is in the screen. It stays above the keyboard, and is hidden while another screen covers
 * its screen.
 */
export function PopUpPortal({ open, setter, children }: PropsWithChildren<PopUpPortalProps>) {
  const isVisible = useIsScreenFocused() && open;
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
