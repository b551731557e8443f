import { View } from "react-native";
import { RankMark } from "@/ui/picture/RankMark";

const LAST_RANK = 20;

function getNumberSVG(rank: number) {
  return rank >= 1 && rank <= LAST_RANK ? <RankMark rank={rank} /> : <View />;
}

/** Gives what draws a place in the ranking; there are marks for twenty. */
export function useGetNumberSVG() {
  return getNumberSVG;
}
