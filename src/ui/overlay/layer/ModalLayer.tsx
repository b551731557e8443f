import { type PropsWithChildren, useEffect, useRef, useSyncExternalStore } from "react";
import { StyleSheet, View } from "react-native";
import { moveFocusIntoLayer } from "@/platform/screenReader";
import { HeadingContext, useFirstHeading } from "@/ui/heading/useFirstHeading";
import { useCoverLowerLayers } from "@/ui/overlay/layer/LayerStack";
import { type CloseReason, watchLayers } from "@/ui/overlay/layer/layers";
import { ClosingContext, LayerProvider, OrderContext, useLayer } from "@/ui/overlay/layer/useLayer";

interface ModalLayerProps {
  /** The accessibility label of a layer without a heading. */
  label?: string;
  role?: "dialog" | "alertdialog";
  /** Decides for each reason whether the layer closes. Not called if the user wants to keep unsent text. */
  onRequestClose: (reason: CloseReason) => void;
  /** Whether the close animation is running. */
  isClosing?: () => boolean;
}

/**
 * A modal layer. It takes the focus, hides the page from screen readers, and restores the focus when it closes.
 *
 * While it closes, users can already tap the page beside its content. Full-size views around the content therefore need
 * `pointerEvents: "box-none"`, and cannot be a `GestureHandlerRootView`, which ignores that on Android.
 */
export function ModalLayer(props: PropsWithChildren<ModalLayerProps>) {
  const { label, role = "dialog", onRequestClose, isClosing, children } = props;
  const view = useRef<View>(null);
  const { headingId, addHeading } = useFirstHeading();
  const layer = useLayer(onRequestClose, { isClosing });
  const isLeaving = useSyncExternalStore(watchLayers, () => isClosing?.() ?? false);
  const coveredProps = useCoverLowerLayers(!isLeaving);
  useEffect(() => (view.current ? moveFocusIntoLayer(view.current) : undefined), []);

  return (
    <View
      ref={view}
      role={role}
      aria-label={label}
      aria-labelledby={headingId}
      aria-modal
      accessibilityViewIsModal
      tabIndex={-1}
      style={[styles.window, isLeaving && styles.leaving]}
      {...coveredProps}
    >
      <OrderContext value={undefined}>
        <LayerProvider layer={layer}>
          <HeadingContext value={addHeading}>
            <ClosingContext value={isLeaving}>{children}</ClosingContext>
          </HeadingContext>
        </LayerProvider>
      </OrderContext>
    </View>
  );
}

const styles = StyleSheet.create({
  // The outline also counts as a background on Android, where gestures would otherwise reach the page below.
  window: { ...StyleSheet.absoluteFill, outlineStyle: "solid", outlineWidth: 0 },
  leaving: { pointerEvents: "box-none" },
});
