import { View } from "react-native";
import { RankMark } from "@/ui/picture/RankMark";

const LAST_RANK = 20;

function getNumberSVG(rank: number) {
  return rank >= 1 && rank <= LAST_RANK ? <RankMark rank={rank} /> : <View />;
}

/** Returns the function that renders a rank from 1 to 20. */
export function useGetNumberSVG() {
  return getNumberSVG;
}
