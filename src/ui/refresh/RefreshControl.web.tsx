import { type ReactNode, type TouchEvent, useEffect, useEffectEvent, useRef, useState } from "react";
import { ActivityIndicator } from "react-native";
import { onMousePull } from "@/platform/mouse";
import { colors } from "@/tokens/colors";

interface RefreshControlProps {
  enabled?: boolean;
  refreshing: boolean;
  onRefresh?: () => void;
  /** The top position of the indicator, for a list whose top is covered. */
  progressViewOffset?: number;
  /** The list. The scroll view passes it. */
  children?: ReactNode;
}

const REFRESH_DISTANCE = 64;
const MAX_DISTANCE = 96;
/** The list moves by this share of the finger's distance. */
const RESISTANCE = 0.5;

/** Pull-to-refresh for browsers, where React Native's own control does nothing. */
export function RefreshControl({
  enabled = true,
  refreshing,
  onRefresh,
  progressViewOffset = 0,
  children,
}: RefreshControlProps) {
  const [pull, setPull] = useState(0);
  const startY = useRef<number>(undefined);
  // A ref, because the touch can end before the last `setPull` has rendered.
  const currentPull = useRef(0);

  const updatePull = (distance: number) => {
    currentPull.current = Math.min(MAX_DISTANCE, Math.max(0, distance));
    setPull(currentPull.current);
  };
  const handleTouchStart = ({ currentTarget, touches }: TouchEvent<HTMLDivElement>) => {
    const isAtTop = currentTarget.lastElementChild?.scrollTop === 0;
    startY.current = enabled && isAtTop ? touches[0]?.clientY : undefined;
  };
  const handleTouchMove = ({ touches }: TouchEvent) => {
    const touch = touches[0];
    if (startY.current !== undefined && touch) updatePull((touch.clientY - startY.current) * RESISTANCE);
  };
  const handleTouchEnd = () => {
    if (currentPull.current >= REFRESH_DISTANCE && !refreshing) onRefresh?.();
    startY.current = undefined;
    updatePull(0);
  };

  const view = useRef<HTMLDivElement>(null);
  const handleMousePull = useEffectEvent((distance?: number) => {
    if (distance === undefined) handleTouchEnd();
    else if (enabled) updatePull(distance * RESISTANCE);
  });
  useEffect(() => onMousePull(view.current, handleMousePull), []);

  const offset = refreshing ? REFRESH_DISTANCE : pull;
  return (
    <div
      ref={view}
      style={frame}
      onTouchStart={handleTouchStart}
      onTouchMove={handleTouchMove}
      onTouchEnd={handleTouchEnd}
      onTouchCancel={handleTouchEnd}
    >
      {offset > 0 && (
        <div style={{ ...indicator, height: offset, top: progressViewOffset }}>
          <ActivityIndicator color={colors.gray.gray500} accessibilityLabel="새로고침" animating={refreshing} />
        </div>
      )}
      {children}
    </div>
  );
}

const frame = { display: "flex", flexDirection: "column", flex: 1, minHeight: 0 } as const;
const indicator = {
  position: "relative",
  display: "flex",
  flexShrink: 0,
  alignItems: "center",
  justifyContent: "center",
  overflow: "hidden",
} as const;
