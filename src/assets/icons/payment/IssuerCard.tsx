import Svg, { G, Path, Rect } from "react-native-svg";
import type { IssuerPicture } from "@/assets/icons/payment/issuers";

const WIDTH = 300;
const HEIGHT = 177;
export const CARD_RATIO = HEIGHT / WIDTH;

const round = { strokeLinecap: "round", strokeLinejoin: "round" } as const;

/** The front of a card, or the cover of a bankbook. The lower left is empty, for a name and a number. */
export function IssuerCard({
  picture: { background, foreground, emblem, kind },
  width,
}: {
  picture: IssuerPicture;
  width: number;
}) {
  return (
    <Svg width={width} height={width * CARD_RATIO} viewBox={`0 0 ${WIDTH} ${HEIGHT}`} fill="none" aria-hidden>
      <Rect width={WIDTH} height={HEIGHT} rx={12} fill={background} />
      <Path d="M300 40v125a12 12 0 0 1-12 12H120C150 100 215 52 300 40z" fill={foreground} opacity={0.07} />
      <G transform="translate(176 52) scale(5)" opacity={0.14}>
        <Path d={emblem} stroke={foreground} strokeWidth={0.9} {...round} />
      </G>
      <G transform="translate(248 14) scale(1.5)">
        <Path d={emblem} stroke={foreground} strokeWidth={1.3} {...round} />
      </G>
      {kind === "card" ? (
        <G transform="translate(25 50)">
          <Rect width={38} height={29} rx={5} fill="#E9DDB8" />
          <Path d="M0 10h12v9H0M38 10H26v9h12M12 10V0M26 10V0M12 19v10M26 19v10" stroke="#B9A674" />
        </G>
      ) : (
        <Path d="M25 30h64M25 40h40" stroke={foreground} strokeWidth={3} opacity={0.5} {...round} />
      )}
    </Svg>
  );
}
