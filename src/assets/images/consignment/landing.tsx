/*
 * Composes the pictures of the consignment landing page from shared pieces and a few local shapes.
 * Each picture goes through createPicture with its own size, and all coordinates inside are in
 * units of that size. Drawing order is depth: backgrounds come first, then furniture, then goods
 * and labels. A piece stands on a surface when its `y` matches the top of that surface, so the two
 * must be moved together.
 */
import { Circle, Ellipse, G, Path, Rect, Text } from "react-native-svg";
import { createPicture } from "@/assets/images/consignment/createPicture";
import {
  Arch,
  CREAM,
  GiftBox,
  GOLD,
  INK,
  leathers,
  Phone,
  QuiltedBag,
  SAND,
  Seal,
  TopHandleBag,
  Watch,
} from "@/assets/images/consignment/pieces";

/**
 * With the anchor in the middle, the `x` of a text is its center and not its left edge.
 */
const lettering = { fontFamily: "Pretendard-SemiBold", textAnchor: "middle" } as const;
/**
 * Spread this on open strokes only. The fill of none matters, because SVG would otherwise fill the
 * area under a bent line with black.
 */
const line = { strokeLinecap: "round", strokeLinejoin: "round", fill: "none" } as const;

/**
 * The arches share one center and base, so they read as a niche getting deeper. The widest reaches
 * x 433 and is cut off at 390. In a frame of 390 by 400, the top 120 units are cropped and the
 * bags at the bottom stay visible. Each bag sits one unit below the top of its stand, so that no
 * gap shows.
 */
export const ImgConsignmentTop = createPicture(
  390,
  520,
  <>
    <Rect width={390} height={520} fill="#33281F" />
    <Arch x={268} y={480} width={330} height={400} color="#392C22" />
    <Arch x={268} y={480} width={262} height={300} color="#413226" />
    <Arch x={268} y={480} width={200} height={200} color="#6A5239" />
    <Rect y={478} width={390} height={42} fill="#251D17" />
    <Rect x={180} y={462} width={176} height={58} fill="#D9C8AE" />
    <Rect x={180} y={462} width={176} height={5} fill="#EFE3CF" />
    <Rect x={334} y={467} width={22} height={53} fill="#C4B093" />
    <TopHandleBag x={268} y={463} size={172} />
    <Rect x={40} y={492} width={140} height={28} fill="#B9A586" />
    <Rect x={40} y={492} width={140} height={4} fill="#D9C8AE" />
    <QuiltedBag x={108} y={493} size={112} color={leathers.ivory} />
  </>,
);

/**
 * The tip of the tail is at x 46, half of the width, and the texts are centered on the same line.
 * Text in SVG does not wrap, so longer words would run past the bubble.
 */
export const ImgQuickSaletooltip = createPicture(
  92,
  73,
  <>
    <Path d="M8 6h76a8 8 0 0 1 8 8v36a8 8 0 0 1-8 8H53l-7 9-7-9H8a8 8 0 0 1-8-8V14a8 8 0 0 1 8-8z" fill={INK} />
    <Text x={46} y={27} {...lettering} fontSize={11} fill="#fff">
      판매 속도
    </Text>
    <Text x={46} y={47} {...lettering} fontSize={17} fill="#DDB96F">
      2.4배
    </Text>
  </>,
);

/**
 * The phone comes last because it overlaps both cards. At size 78 its body spans x 20.5 to 59.5,
 * while the cards reach in to 32 and 48. The short lines stay outside that span.
 */
export const ImgConsignmentWhy01 = createPicture(
  80,
  100,
  <>
    <Rect x={2} y={32} width={30} height={48} rx={4} fill={SAND} />
    <Rect x={48} y={32} width={30} height={48} rx={4} fill={GOLD} />
    <Path d="M7 42h10M7 49h7M63 42h10M66 49h7" stroke="#fff" strokeWidth={2.5} {...line} />
    <Phone x={40} y={90} size={78} />
  </>,
);

/**
 * All bars end at y 88. The last one is a separate shape because it has another color. The line
 * passes above the bars near their centers, so it has to follow any change of their heights.
 */
export const ImgConsignmentWhy02 = createPicture(
  80,
  100,
  <>
    <Path d="M6 64h13v24H6zM24 54h13v34H24zM42 60h13v28H42z" fill={SAND} />
    <Rect x={60} y={44} width={13} height={44} fill={INK} />
    <Path d="M12 54l18-11 18 6 15-13" stroke={GOLD} strokeWidth={2} {...line} />
    <Path d="M50 12h24a5 5 0 0 1 5 5v10a5 5 0 0 1-5 5h-7l-4 5-4-5h-9a5 5 0 0 1-5-5V17a5 5 0 0 1 5-5z" fill={GOLD} />
    <Text x={62} y={26.5} {...lettering} fontSize={12} fill="#fff">
      AI
    </Text>
  </>,
);

/**
 * Both arches stand on y 90 and differ by 12 in width and 6 in height, which leaves an even rim of
 * 6 along the sides and the curve.
 */
export const ImgConsignmentWhy03 = createPicture(
  80,
  100,
  <>
    <Arch x={40} y={90} width={72} height={82} color={SAND} />
    <Arch x={40} y={90} width={60} height={76} color={CREAM} />
    <Rect x={18} y={76} width={44} height={14} fill={INK} />
    <TopHandleBag x={40} y={76} size={50} color={leathers.wine} />
  </>,
);

/**
 * The rear card turns around (41, 44), its own center. If the card is moved, these two numbers
 * must move too, or it will swing away from its place.
 */
export const ImgConsignmentWhy04 = createPicture(
  80,
  100,
  <>
    <Rect x={10} y={24} width={62} height={40} rx={5} fill={SAND} transform="rotate(-12 41 44)" />
    <Rect x={4} y={42} width={66} height={42} rx={5} fill={INK} />
    <Rect x={12} y={53} width={13} height={10} rx={2} fill="#DDB96F" />
    <Path d="M13 74h22" stroke={SAND} strokeWidth={2.5} {...line} />
    <Circle cx={64} cy={78} r={14} fill={GOLD} />
    <Text x={64} y={83.5} {...lettering} fontSize={15} fill="#fff">
      %
    </Text>
  </>,
);

/**
 * The second bubble covers a corner of the first. Its dots are strokes of length 0.1 whose round
 * caps give them a diameter of 6.
 */
export const ImgConsignmentWhy05 = createPicture(
  80,
  100,
  <>
    <Path d="M10 16h40a8 8 0 0 1 8 8v20a8 8 0 0 1-8 8H22l-10 9v-9h-2a8 8 0 0 1-8-8V24a8 8 0 0 1 8-8z" fill={SAND} />
    <Path d="M14 29h30M14 38h18" stroke="#fff" strokeWidth={3} {...line} />
    <Path d="M34 46h36a8 8 0 0 1 8 8v18a8 8 0 0 1-8 8h-2v9l-10-9H34a8 8 0 0 1-8-8V54a8 8 0 0 1 8-8z" fill={INK} />
    <Path d="M40 63h.1M52 63h.1M64 63h.1" stroke={GOLD} strokeWidth={6} {...line} />
  </>,
);

/**
 * The bag is drawn over the ellipse and hides its rear part, so the ring seems to go around it.
 * The arrowhead is centered on y 80, the frontmost point of the ring: 68 plus 12.
 */
export const ImgConsignmentWhy06 = createPicture(
  80,
  100,
  <>
    <Ellipse cx={40} cy={68} rx={37} ry={12} fill={CREAM} stroke={GOLD} strokeWidth={1.5} />
    <QuiltedBag x={40} y={70} size={60} />
    <Path d="M38 75.500l6 4.5-6 4.500z" fill={GOLD} />
    <Text x={42} y={97} {...lettering} fontSize={11} fill={GOLD}>
      360°
    </Text>
  </>,
);

/**
 * The wall and floor of the benefit pictures. It fits only a drawing of 266 by 158 and has to be
 * the first child, because it covers the whole area. The floor starts at y 134.
 */
const room = (
  <>
    <Rect width={266} height={158} fill={CREAM} />
    <Rect y={134} width={266} height={24} fill="#EDE2D1" />
  </>
);

/**
 * The three blocks stand on y 140 and shrink from 102 to 82 to 32 units. The curve ends at (162,
 * 62), and the same path then steps back to draw its arrowhead there.
 */
export const ImgConsignmentBenefit01 = createPicture(
  266,
  158,
  <>
    {room}
    <Path d="M38 38h44v102H38zM100 58h44v82h-44z" fill={SAND} />
    <Rect x={168} y={108} width={60} height={32} fill={INK} />
    <Text x={198} y={128} {...lettering} fontSize={12} fill="#fff">
      VESK
    </Text>
    <Path d="M92 28c34 0 54 10 70 34m1-11l-1 11-11-3" stroke={GOLD} strokeWidth={2} {...line} />
    <Text x={198} y={96} {...lettering} fontSize={22} fill={GOLD}>
      3.5%~
    </Text>
  </>,
);

/**
 * The half transparent triangle is the light that widens from the camera at the left toward the
 * bag. It comes before the bag and therefore lies behind it.
 */
export const ImgConsignmentBenefit02 = createPicture(
  266,
  158,
  <>
    {room}
    <Path d="M66 58l84-30v112z" fill="#fff" opacity={0.7} />
    <Path d="M48 76v22M48 98l-18 44M48 98l18 44M48 98v42" stroke={INK} strokeWidth={2.5} {...line} />
    <Rect x={26} y={50} width={38} height={27} rx={4} fill={INK} />
    <Path d="M34 45h14v6H34z" fill={INK} />
    <Path d="M64 55h12v17H64z" fill={GOLD} />
    <TopHandleBag x={148} y={142} size={100} color={leathers.olive} />
    <GiftBox x={224} y={144} size={58} color="#fff" />
  </>,
);

/**
 * Each number is the center of an alcove. Centers are 80 apart and alcoves 68 wide, so 12 units of
 * wall remain between them. The shelf starts at x - 34, half of that width, and the goods stand on
 * its top at y 96. The sign comes last and covers the lower part of the alcoves.
 */
export const ImgConsignmentBenefit03 = createPicture(
  266,
  158,
  <>
    {room}
    {[53, 133, 213].map((x) => (
      <G key={x}>
        <Arch x={x} y={134} width={68} height={116} color={SAND} />
        <Rect x={x - 34} y={96} width={68} height={3} fill={GOLD} />
      </G>
    ))}
    <QuiltedBag x={53} y={96} size={54} />
    <TopHandleBag x={133} y={96} size={58} />
    <Watch x={213} y={96} size={54} />
    <Rect x={74} y={116} width={118} height={32} fill={INK} />
    <Text x={133} y={136} {...lettering} fontSize={9} letterSpacing={1.5} fill={CREAM}>
      VESK SHOWROOM
    </Text>
  </>,
);

/**
 * The lens lets a little of the bag show through, and the seal shares its center (168, 92). The
 * handle starts about 31 units from that center, which is the outer edge of the rim: radius 29
 * plus half of the stroke.
 */
export const ImgConsignmentBenefit05 = createPicture(
  266,
  158,
  <>
    {room}
    <QuiltedBag x={118} y={142} size={128} color={leathers.wine} />
    <Circle cx={168} cy={92} r={29} fill={CREAM} fillOpacity={0.85} stroke={INK} strokeWidth={4} />
    <Path d="M190 114l24 24" stroke={INK} strokeWidth={8} {...line} />
    <Seal x={168} y={92} size={34} />
  </>,
);

/**
 * The two compartments end at y 76 and 137, and the goods use exactly these values as `y`. The
 * shackle is drawn before the body of the lock, so that the body covers its ends.
 */
export const ImgConsignmentBenefit06 = createPicture(
  266,
  158,
  <>
    {room}
    <Rect x={40} y={16} width={164} height={126} rx={3} fill={INK} />
    <Path d="M45 21h154v55H45zM45 81h154v56H45z" fill={SAND} />
    <TopHandleBag x={84} y={76} size={56} color={leathers.blue} />
    <GiftBox x={156} y={76} size={58} />
    <Watch x={80} y={137} size={54} color={leathers.tan} />
    <QuiltedBag x={146} y={137} size={58} />
    <Path d="M198 106v-9a11 11 0 0 1 22 0v9" stroke={GOLD} strokeWidth={4} {...line} />
    <Rect x={190} y={105} width={38} height={32} rx={5} fill={GOLD} />
    <Path d="M209 117v8" stroke="#fff" strokeWidth={4} {...line} />
  </>,
);
