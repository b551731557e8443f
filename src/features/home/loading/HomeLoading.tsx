import { memo, useMemo } from "react";
import { useWindowDimensions } from "react-native";
import { type GreyShape, GreyShapes } from "@/features/home/loading/GreyShapes";

const BANNER_HEIGHT = 273;

function shortcutsAt(y: number, side: number): GreyShape[] {
  return [0, 1, 2, 3, 4].flatMap((index) => {
    const x = 20 + (side + 10) * index;
    return [
      { x, y, width: side, height: side, radius: 10 },
      { x: x + (side - 48) / 2, y: y + side + 6, width: 48, height: 16 },
    ];
  });
}

/** The skeleton of a page: a banner, two rows of shortcuts, a title and items. */
export const HomeLoading = memo(function HomeLoading({ isStatic }: { isStatic?: boolean }) {
  const { width, height } = useWindowDimensions();

  const shapes = useMemo(() => {
    const side = (width - 80) / 5;
    const card = (width - 56) / 3;
    const items = [0, 1, 2].map((index) => ({
      x: 20 + (card + 8) * index,
      y: 439 + 3 * side,
      width: card,
      height: card,
    }));
    return [
      { x: 0, y: 0, width, height: BANNER_HEIGHT },
      ...shortcutsAt(293, side),
      ...shortcutsAt(327 + side, side),
      { x: 20, y: 403 + 3 * side, width: 128, height: 24 },
      ...items,
    ];
  }, [width]);

  return <GreyShapes width={width} height={height} shapes={shapes} isStatic={isStatic} />;
});
