import { type PropsWithChildren, useEffect, useRef } from "react";
import { StyleSheet, View } from "react-native";
import { enterLayer } from "@/platform/screenReader";
import { HeadingContext, useFirstHeading } from "@/ui/heading/useFirstHeading";
import { useCover } from "@/ui/popup/layer/floors";

interface CoveringLayerProps {
  /** What a screen reader calls a layer without a heading. */
  label?: string;
  role?: "dialog" | "alertdialog";
}

/** Holds what covers the page: takes the focus, hides the page from screen readers, and gives the focus back. */
export function CoveringLayer({ label, role = "dialog", children }: PropsWithChildren<CoveringLayerProps>) {
  const layer = useRef<View>(null);
  const { headingId, addHeading } = useFirstHeading();
  const hiding = useCover();
  useEffect(() => (layer.current ? enterLayer(layer.current) : undefined), []);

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
      {...hiding}
    >
      <HeadingContext value={addHeading}>{children}</HeadingContext>
    </View>
  );
}

const styles = StyleSheet.create({ window: { ...StyleSheet.absoluteFill, outlineStyle: "solid", outlineWidth: 0 } });
