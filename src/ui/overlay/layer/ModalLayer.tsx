import { type PropsWithChildren, useEffect, useRef } from "react";
import { StyleSheet, View } from "react-native";
import { moveFocusIntoLayer } from "@/platform/screenReader";
import { HeadingContext, useFirstHeading } from "@/ui/heading/useFirstHeading";
import { useCoverLowerLayers } from "@/ui/overlay/layer/LayerStack";

interface ModalLayerProps {
  /** The accessibility label of a layer without a heading. */
  label?: string;
  role?: "dialog" | "alertdialog";
}

/** A modal layer. It takes the focus, hides the page from screen readers, and restores the focus when it closes. */
export function ModalLayer({ label, role = "dialog", children }: PropsWithChildren<ModalLayerProps>) {
  const layer = useRef<View>(null);
  const { headingId, addHeading } = useFirstHeading();
  const coveredProps = useCoverLowerLayers();
  useEffect(() => (layer.current ? moveFocusIntoLayer(layer.current) : undefined), []);

  return (
    <View
      ref={layer}
      role={role}
      aria-label={label}
      aria-labelledby={headingId}
      aria-modal
      accessibilityViewIsModal
      tabIndex={-1}
      style={styles.window}
      {...coveredProps}
    >
      <HeadingContext value={addHeading}>{children}</HeadingContext>
    </View>
  );
}

const styles = StyleSheet.create({ window: { ...StyleSheet.absoluteFill, outlineStyle: "solid", outlineWidth: 0 } });
