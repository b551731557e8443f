import type { PropsWithChildren } from "react";
import { StyleSheet, View } from "react-native";
import { HeadingContext, useFirstHeading } from "@/ui/heading/useFirstHeading";
import { useIsScreenFocused } from "@/ui/layout/useIsScreenFocused";
import { KeyboardStickyView } from "@/ui/overlay/layer/KeyboardStickyView";
import { useHasNewerLayer } from "@/ui/overlay/layer/useLayer";
import { WindowModal } from "@/ui/overlay/layer/WindowModal";

interface PopUpPortalProps {
  open: boolean;
  /** Called with false to close the popup. Links do not close it, so that it is still open when the user returns. */
  setter?: (open: boolean) => void;
}

/**
 * A centered popup whose state is in the screen. It stays above the keyboard, and is hidden while another screen covers
 * its screen, or while a newer popup or sheet is open.
 */
export function PopUpPortal({ open, setter, children }: PropsWithChildren<PopUpPortalProps>) {
  const hasNewerLayer = useHasNewerLayer(open);
  const isVisible = useIsScreenFocused() && open && !hasNewerLayer;
  const { headingId, addHeading } = useFirstHeading();

  return (
    <WindowModal
      transparent
      aria-label="알림"
      aria-labelledby={headingId}
      visible={isVisible}
      animationType="fade"
      onRequestClose={(reason) => reason !== "link" && setter?.(false)}
    >
      <View style={styles.dim}>
        <KeyboardStickyView style={styles.middle}>
          <HeadingContext value={addHeading}>{children}</HeadingContext>
        </KeyboardStickyView>
      </View>
    </WindowModal>
  );
}

const styles = StyleSheet.create({
  dim: { flex: 1, backgroundColor: "rgba(0, 0, 0, 0.15)" },
  middle: { alignItems: "center", justifyContent: "center" },
});
