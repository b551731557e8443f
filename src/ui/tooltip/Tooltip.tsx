import { type ReactNode, useLayoutEffect, useRef, useState } from "react";
import { Pressable, StyleSheet, Text, View } from "react-native";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { useWindowSize } from "@/ui/layout/useWindowSize";
import { WindowModal } from "@/ui/overlay/layer/WindowModal";
import { PressArea } from "@/ui/press/PressArea";
import type { Reach } from "@/ui/press/reach";
import { measureInWindow } from "@/ui/tooltip/measureInWindow";
import type { Alignment, Rectangle } from "@/ui/tooltip/placeBubble";
import { TooltipBubble } from "@/ui/tooltip/TooltipBubble";
import { useTooltip } from "@/ui/tooltip/useTooltip";

interface TooltipProps {
  title?: string;
  subTitle?: string;
  /** Replaces the texts. `hide` closes the tooltip. */
  content?: (hide: () => void) => ReactNode;
  placement?: "top" | "bottom";
  tooltipAlignment?: Alignment;
  /** Space between the tooltip and its anchor. */
  margin?: number;
  isShownOnMount?: boolean;
  /** Whether a touch anywhere on the screen closes the tooltip. */
  autoClose?: boolean;
  disabled?: boolean;
  reach?: Reach;
  /** The anchor. A press on it opens the tooltip. If this is a function, it must call `show` itself. */
  children: ReactNode | ((show: () => void) => ReactNode);
}

/** A tooltip that points at its anchor. */
export function Tooltip(props: TooltipProps) {
  const { autoClose = true, isShownOnMount = false, disabled = false, reach = 15, children } = props;
  const { isVisible, show, hide } = useTooltip({ autoClose, isShownOnMount, disabled });
  const { ref, anchor } = useAnchor(isVisible);
  const Layer = isShownOnMount ? InlineLayer : FullscreenLayer;

  return (
    <View ref={ref} style={isVisible && styles.raised}>
      {typeof children === "function" ? (
        children(show)
      ) : (
        <PressArea label="도움말" reach={reach} disabled={disabled} onPress={show}>
          {children}
        </PressArea>
      )}
      {isVisible && anchor && <Layer {...props} anchor={anchor} hide={hide} />}
    </View>
  );
}

function useAnchor(isNeeded: boolean) {
  const ref = useRef<View>(null);
  const [anchor, setAnchor] = useState<Rectangle>();
  useLayoutEffect(() => {
    if (isNeeded) measureInWindow(ref.current, setAnchor);
  }, [isNeeded]);
  return { ref, anchor };
}

interface LayerProps extends TooltipProps {
  anchor: Rectangle;
  hide: () => void;
}

/** For a tooltip that opens automatically. It scrolls with the page and does not block touches. */
function InlineLayer(props: LayerProps) {
  return <Bubble {...props} layer={props.anchor} />;
}

/** For a tooltip that the user opens. It is above everything until the next touch. */
function FullscreenLayer(props: LayerProps) {
  const { width, height } = useWindowSize();
  return (
    <WindowModal transparent onRequestClose={props.hide}>
      <Pressable role="button" aria-label="도움말 닫기" style={StyleSheet.absoluteFill} onPress={props.hide} />
      <Bubble {...props} layer={{ x: 0, y: 0, width, height }} />
    </WindowModal>
  );
}

function Bubble(props: LayerProps & { layer: Rectangle }) {
  const { anchor, layer, placement = "bottom", tooltipAlignment = "center", margin = 8, content, hide } = props;
  return (
    <TooltipBubble anchor={anchor} layer={layer} placement={placement} alignment={tooltipAlignment} margin={margin}>
      {content?.(hide) ?? (
        <>
          <Text style={styles.title}>{props.title}</Text>
          {props.subTitle && <Text style={styles.subTitle}>{props.subTitle}</Text>}
        </>
      )}
    </TooltipBubble>
  );
}

const styles = StyleSheet.create({
  raised: { zIndex: 100 },
  title: { ...fonts.bodyText.medium13, color: colors.white },
  subTitle: { ...fonts.bodyText.regular12, marginTop: 2, color: colors.gray.gray500 },
});
