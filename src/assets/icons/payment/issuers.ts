/** The colors and the emblem of a bank or a card company. The emblem is an SVG path on a grid of 24 by 24. */
export interface IssuerPicture {
  background: string;
  foreground: string;
  emblem: string;
  kind: "bank" | "card";
}

const DARK = "#222";

function createIssuer(background: string, emblem: string, foreground = "#fff") {
  const picture = (kind: IssuerPicture["kind"]): IssuerPicture => ({ background, foreground, emblem, kind });
  return [picture("bank"), picture("card")] as const;
}

const ring = (x: number, y: number, radius: number) =>
  `M${x} ${y - radius}a${radius} ${radius} 0 1 0 0 ${2 * radius} ${radius} ${radius} 0 0 0 0 ${-2 * radius}z`;

const emblems = {
  star: "M12 4.5l2.2 5 5.3.5-4 3.6 1.2 5.3-4.7-2.8-4.7 2.8 1.2-5.3-4-3.6 5.3-.5z",
  sprout:
    "M12 19.5V12M12 13.5C8 13.5 5.5 11 5.5 7c4 0 6.5 2.5 6.5 6.5zM12 11.5C12 7.5 14.5 5 18.5 5c0 4-2.5 6.5-6.5 6.5z",
  bird: "M4.5 9.5c3.5-1 6 .5 7.5 3.5 1.5-4.5 4-7 7.5-7.5-.5 7.5-4 12-11.5 13 2-1.5 2.5-3 2.5-4-2.5-.5-4.5-2-6-5z",
  sunrise: "M4.5 16h15M7.5 16a4.5 4.5 0 0 1 9 0M12 6v2.2M5.8 9l1.5 1.5M18.2 9l-1.5 1.5M8.5 19h7",
  person: `${ring(12, 7, 2)}M5 11.5c4.5 2 9.5 2 14 0M12 13v2.5M8.5 19.5l3.5-4 3.5 4`,
  tower: "M6 19V9.5l6-4.5 6 4.5V19zM10 19v-5h4v5M4.5 19h15",
  bubble:
    "M12 5.5c4.2 0 7.5 2.5 7.5 5.7s-3.3 5.7-7.5 5.7h-1L7.5 19.5l.4-3.5c-2-1-3.4-2.8-3.4-4.8C4.5 8 7.8 5.5 12 5.5z",
  drop: "M12 4.5c3.5 4 5.5 6.5 5.5 9.5a5.5 5.5 0 0 1-11 0c0-3 2-5.5 5.5-9.5zM9.5 14.5a2.5 2.5 0 0 0 2.3 2.3",
  bolt: "M13.5 4.5l-7 8.5h5l-1 6.5 7-8.5h-5z",
  twist: "M8 4.5c0 7.5 8 7.5 8 15M16 4.5c0 7.5-8 7.5-8 15M9 7h6M9 17h6",
  umbrella: "M4.5 12.5a7.5 7.5 0 0 1 15 0zM12 12.5v5a2 2 0 0 1-4 0",
  letter: "M5 7h14v10H5zM5 7.5l7 5.5 7-5.5",
  rings: `${ring(12, 8.5, 3.6)}${ring(8.5, 14.8, 3.6)}${ring(15.5, 14.8, 3.6)}`,
  coins: "M6 8c0-3.3 12-3.3 12 0s-12 3.3-12 0zM6 8v8c0 3.3 12 3.3 12 0V8M6 12c0 3.3 12 3.3 12 0",
  tree: "M12 4.5l4.5 6h-2.5l4 5.5H6l4-5.5H7.5zM12 16v3.5",
  fish: "M4.5 12c3-5.5 8.5-5.5 12 0-3.5 5.5-9 5.5-12 0zM16.5 12l3-3.5v7zM8.5 11.3v.1",
  peaks: "M4 17.5l5.5-10 4 7 2-3.5 4.5 6.5z",
  sail: "M12 4.5v11M12 5.5l6 8h-6M9.5 8.5l-3.5 5h3.5M5 16.5h14l-2 3H7z",
  blossom: `${ring(12, 7.7, 2.8)}${ring(12, 16.3, 2.8)}${ring(7.7, 12, 2.8)}${ring(16.3, 12, 2.8)}`,
  layers: "M12 5l7.5 4.5L12 14 4.5 9.5zM4.5 14.5L12 19l7.5-4.5",
  village: "M4.5 18.5v-6L9 8.5l4.5 4v6zM13.5 18.5h6V10l-4.5-4-3.8 3.4",
  gem: "M8 6h8l3.5 4.5L12 19l-7.5-8.5zM4.5 10.5h15M10 10.5l2 8.5 2-8.5",
  planet: `${ring(12, 12, 4.8)}M7.3 11.5c-5.5 5-2 6.5 5.7 2.5s9-7.5 2.7-5.3`,
  frames: "M5 8.5h10.5V19H5zM8.5 8.5V5H19v10.5h-3.5",
  target: `${ring(12, 12, 7)}${ring(12, 12, 3)}`,
  wallet: "M5 8.5h14V18H5zM5 8.5l10-3v3M19 11.5h-4V15h4",
  ticket: "M4.5 7.5h15v3a1.5 1.5 0 0 0 0 3v3h-15v-3a1.5 1.5 0 0 0 0-3zM14 9.5v5",
  crest: "M6 6.5l6 12 6-12M9.8 6.5l2.2 4.6 2.2-4.6",
};

export const [KBBank] = createIssuer("#60584C", emblems.star);
export const [, KBCard] = createIssuer("#FFCC3F", emblems.star, DARK);
export const [NHBank, NHCard] = createIssuer("#1E9E57", emblems.sprout);
export const [ShinhanBank, ShinhanCard] = createIssuer("#1F4FD8", emblems.bird);
export const [WooriBank, WooriCard] = createIssuer("#1583C9", emblems.sunrise);
export const [HanaBank, HanaCard] = createIssuer("#0A8F85", emblems.person);
export const [IBKBank] = createIssuer("#23549C", emblems.tower);
export const [KakaoBank] = createIssuer("#FFE145", emblems.bubble, DARK);
export const [TossBank, TossCard] = createIssuer("#CFE2FF", emblems.drop, DARK);
export const [KBank] = createIssuer("#241C7A", emblems.bolt);
export const [SCBank] = createIssuer("#1F7A8C", emblems.twist);
export const [CitiBank, CitiCard] = createIssuer("#14427A", emblems.umbrella);
export const [PostBank] = createIssuer("#DE3E2D", emblems.letter);
export const [ShinhyupBank] = createIssuer("#2B6CB0", emblems.rings);
export const [SBBank] = createIssuer("#CDE8B5", emblems.coins, DARK);
export const [SJBank] = createIssuer("#2F7040", emblems.tree);
export const [SuhyupBank, SuhyupCard] = createIssuer("#0E78B8", emblems.fish);
export const [KDBBank] = createIssuer("#1B3A6B", emblems.peaks);
export const [BNKBank] = createIssuer("#C8202F", emblems.sail);
export const [DGBBank] = createIssuer("#2A8FB8", emblems.blossom);
export const [JBBank, JBCard] = createIssuer("#30489E", emblems.layers);
export const [MGBank] = createIssuer("#1799B5", emblems.village);
export const [, LotteCard] = createIssuer("#7B2D3B", emblems.gem);
export const [, SamsungCard] = createIssuer("#2560E6", emblems.planet);
export const [, HyundaiCard] = createIssuer("#1C1C1E", emblems.frames);
export const [, BCCard] = createIssuer("#E8404F", emblems.target);
export const [NaverPay] = createIssuer("#12B859", emblems.wallet);
export const [Payco] = createIssuer("#EE2F3A", emblems.ticket);
export const [QuickTransfer] = createIssuer("#2F6FF0", emblems.bolt);
export const [VeskBank, VeskCard] = createIssuer("#3A3A3D", emblems.crest);
