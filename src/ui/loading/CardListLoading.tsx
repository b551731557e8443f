import { memo, useMemo } from "react";
import { useWindowDimensions } from "react-native";
import { Shimmer } from "@/ui/loading/Shimmer";

interface CardListLoadingProps {
  cardWidth?: number;
  /** Space to the left of the first column. */
  listX?: number;
  /** Space above the first row. */
  mY?: number;
}

const ROWS = [0, 1, 2];
const TEXT_HEIGHT = 105;

function cardAt(x: number, y: number, width: number) {
  const below = y + 1.2 * width;
  return [
    { x, y, width, height: 1.2 * width },
    { x, y: below + 12, width: 0.6 * width, height: 17 },
    { x, y: below + 35, width: 0.9 * width, height: 16 },
    { x, y: below + 57, width: 0.5 * width, height: 17 },
  ];
}

/** The skeleton of an item list with two columns. */
export const CardListLoading = memo(function CardListLoading(props: CardListLoadingProps) {
  const window = useWindowDimensions();
  const cardWidth = props.cardWidth || (window.width - 30) / 2;
  const left = props.listX || 10;
  const top = props.mY ?? 0;

  const blocks = useMemo(() => {
    const columns = [left, left + cardWidth + left / 2];
    const pitch = 1.2 * cardWidth + TEXT_HEIGHT;
    return ROWS.flatMap((row) => columns.flatMap((x) => cardAt(x, top + row * pitch, cardWidth)));
  }, [cardWidth, left, top]);

  return <Shimmer width={window.width} height={window.height} blocks={blocks} />;
});
