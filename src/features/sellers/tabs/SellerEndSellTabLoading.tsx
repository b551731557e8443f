import { useWindowDimensions, View } from "react-native";
import { layouts } from "@/features/items/grid/layouts";
import type { ViewColumn } from "@/state/slices/viewColumn";
import { Shimmer } from "@/ui/loading/Shimmer";

const chips = [
  { x: 12, width: 71 },
  { x: 89, width: 83 },
  { x: 178, width: 59 },
  { x: 243, width: 71 },
  { x: 320, width: 83 },
].map((chip) => ({ ...chip, y: 73, height: 32, borderRadius: 4 }));

/** Placeholders for the search field, the chips, the count and the cards. */
export function SellerEndSellTabLoading({ columnType }: { columnType: ViewColumn }) {
  const { width } = useWindowDimensions();
  const field = { x: 12, y: 16, width: width - 24, height: 41, borderRadius: 4 };
  const countRow = [
    { x: 16, width: 25 },
    { x: 45, width: 70 },
    { x: width - 164, width: 148 },
  ].map((part) => ({ ...part, y: 129, height: 20 }));

  return (
    <View>
      <Shimmer width={width} height={165} blocks={[field, ...chips, ...countRow]} />
      <View>{layouts[columnType].loading}</View>
    </View>
  );
}
