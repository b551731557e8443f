import { type ReactNode, type TouchEvent, useEffect, useEffectEvent, useRef, useState } from "react";
import { ActivityIndicator } from "react-native";
import { onMousePull } from "@/platform/mouse";
import { colors } from "@/tokens/colors";

interface RefreshControlProps {
  enabled?: boolean;
  refreshing: boolean;
  onRefresh?: () => void;
  /** How far down the indicator shows, in a list whose top is covered. */
  progressViewOffset?: number;
  /** The list, handed over by the scroll view. */
  children?: ReactNode;
}

const ENOUGH = 64;
const MOST = 96;
/** The list follows the finger more and more slowly. */
const RESISTANCE = 0.5;

/** Browsers do not tell a list that it is pulled down at its top: this does. */
export function RefreshControl({
  enabled = true,
  refreshing,
  onRefresh,
  progressViewOffset = 0,
  children,
}: RefreshControlProps) {
  const [pull, setPull] = useState(0);
  const startY = useRef<number>(undefined);
  // The finger may be lifted before its last move has been drawn.
  const reached = useRef(0);

  const pullTo = (distance: number) => {
    reached.current = Math.min(MOST, Math.max(0, distance));
    setPull(reached.current);
  };
  const begin = ({ currentTarget, touches }: TouchEvent<HTMLDivElement>) => {
    const isAtTop = currentTarget.lastElementChild?.scrollTop === 0;
    startY.current = enabled && isAtTop ? touches[0]?.clientY : undefined;
  };
  const follow = ({ touches }: TouchEvent) => {
    const touch = touches[0];
    if (startY.current !== undefined && touch) pullTo((touch.clientY - startY.current) * RESISTANCE);
  };
  const end = () => {
    if (reached.current >= ENOUGH && !refreshing) onRefresh?.();
    startY.current = undefined;
    pullTo(0);
  };

  const view = useRef<HTMLDivElement>(null);
  const followMouse = useEffectEvent((distance?: number) => {
    if (distance === undefined) end();
    else if (enabled) pullTo(distance * RESISTANCE);
  });
  useEffect(() => onMousePull(view.current, followMouse), []);

  const offset = refreshing ? ENOUGH : pull;
  return (
    <div ref={view} style={frame} onTouchStart={begin} onTouchMove={follow} onTouchEnd={end} onTouchCancel={end}>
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
