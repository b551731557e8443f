import Svg, { G, Path, Rect } from "react-native-svg";
import type { IssuerPicture } from "@/assets/icons/payment/issuers";

interface IssuerMarkProps {
  picture: IssuerPicture;
  size?: number;
}

/** The logo of a bank (round) or a card company (square). */
export function IssuerMark({ picture: { background, foreground, emblem, kind }, size = 32 }: IssuerMarkProps) {
  return (
    <Svg width={size} height={size} viewBox="0 0 32 32" fill="none" aria-hidden>
      <Rect width={32} height={32} rx={kind === "bank" ? 16 : 10} fill={background} />
      <G transform="translate(4 4)">
        <Path d={emblem} stroke={foreground} strokeWidth={1.6} strokeLinecap="round" strokeLinejoin="round" />
      </G>
    </Svg>
  );
}
