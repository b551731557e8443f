import Svg, { G, Path, Rect } from "react-native-svg";
import type { IssuerPicture } from "@/assets/icons/payment/issuers";

interface IssuerMarkProps {
  picture: IssuerPicture;
  size?: number;
}

/** A bank as a disc, a card company as a tile. */
export function IssuerMark({ picture: { ground, ink, emblem, kind }, size = 32 }: IssuerMarkProps) {
  return (
    <Svg width={size} height={size} viewBox="0 0 32 32" fill="none" aria-hidden>
      <Rect width={32} height={32} rx={kind === "bank" ? 16 : 10} fill={ground} />
      <G transform="translate(4 4)">
        <Path d={emblem} stroke={ink} strokeWidth={1.6} strokeLinecap="round" strokeLinejoin="round" />
      </G>
    </Svg>
  );
}
