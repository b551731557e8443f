/*
 * Builds a fixed set of review cards as pictures, each paired with the same words as plain text.
 * The review function lays out a card from a piece, two colors, a sale type and text lines. It
 * runs when the module loads, so each card keeps one component for the life of the app; calling it
 * during a render would create a new component type and remount the picture.
 */
import type { ComponentType } from "react";
import { Rect, Text } from "react-native-svg";
import { createPicture, type Picture } from "@/assets/images/consignment/createPicture";
import {
  Arch,
  GiftBox,
  GOLD,
  INK,
  leathers,
  type PieceProps,
  QuiltedBag,
  TopHandleBag,
  Watch,
} from "@/assets/images/consignment/pieces";

export interface ReviewPicture {
  /**
   * The picture is hidden from screen readers by createPicture, so whoever shows it has to expose
   * `label` as well.
   */
  Picture: Picture;
  /** The text in the picture, for screen readers. */
  label: string;
}

/**
 * Used in both the drawing and the label, so that sighted and screen reader users get the same
 * notice.
 */
const EXAMPLE = "이해를 돕기 위한 예시 후기입니다.";

const backgrounds = { beige: "#F6E8D5", peach: "#F5E0D6", herb: "#EDE7C9", mist: "#E3E7EA" };

/** These reviews are not real. Each picture therefore says that it is an example, and has no name or rating. */
function review(
  Piece: ComponentType<PieceProps>,
  color: string,
  background: string,
  saleType: string,
  ...lines: string[]
): ReviewPicture {
  // Text lines start at y 236 and are 23 apart, so two lines lie at 236 and 259. A third would be
  // at 282, close above the notice at 296, and a fourth would run past it. SVG does not wrap text,
  // so callers split it themselves. Each line is also its React key and must differ from the
  // others on the card.
  const Picture = createPicture(
    260,
    320,
    <>
      <Rect width={260} height={320} fill="#F9F9FB" />
      <Rect width={260} height={176} fill={background} />
      <Arch x={130} y={176} width={164} height={158} color="rgba(255, 255, 255, 0.5)" />
      <Piece x={130} y={160} size={132} color={color} />
      <Text x={20} y={208} fontFamily="Pretendard-SemiBold" fontSize={13} fill={GOLD}>
        {saleType}
      </Text>
      {lines.map((text, index) => (
        <Text key={text} x={20} y={236 + index * 23} fontFamily="Pretendard-SemiBold" fontSize={16} fill={INK}>
          {text}
        </Text>
      ))}
      <Text x={20} y={296} fontFamily="Pretendard-Regular" fontSize={12} fill="#8B8B92">
        {EXAMPLE}
      </Text>
    </>,
  );
  // The lines are joined with spaces, so a sentence split over two lines reads as one.
  return { Picture, label: `${saleType}: ${lines.join(" ")} ${EXAMPLE}` };
}

export const sellerReview_1 = review(
  QuiltedBag,
  leathers.black,
  backgrounds.beige,
  "위탁 판매",
  "보내고 나흘 만에 팔렸어요.",
  "제가 한 건 택배 접수뿐이에요.",
);
export const sellerReview_2 = review(
  TopHandleBag,
  leathers.blue,
  backgrounds.mist,
  "직접 판매",
  "안전결제라서 처음인데도",
  "걱정 없이 거래했어요.",
);
export const sellerReview_3 = review(
  Watch,
  leathers.olive,
  backgrounds.herb,
  "위탁 판매",
  "시세를 근거로 견적을 주셔서",
  "믿고 맡길 수 있었습니다.",
);
/**
 * The wine color replaces the cream default of the gift box; the ribbon stays gold.
 */
export const sellerReview_4 = review(
  GiftBox,
  leathers.wine,
  backgrounds.peach,
  "매입",
  "매입을 고르니 다음 날",
  "바로 입금되었어요.",
);
export const sellerReview_5 = review(
  TopHandleBag,
  leathers.tan,
  backgrounds.peach,
  "위탁 판매",
  "사진을 정말 잘 찍어 주셔서",
  "제 가방이 맞나 싶었어요.",
);
export const sellerReview_6 = review(
  QuiltedBag,
  leathers.wine,
  backgrounds.beige,
  "직접 판매",
  "검수를 거치니 구매자도",
  "흥정 없이 결제하더라고요.",
);
export const sellerReview_7 = review(
  QuiltedBag,
  leathers.ivory,
  backgrounds.mist,
  "위탁 판매",
  "쇼룸에서 상담받고",
  "옷장을 한 번에 정리했어요.",
);
export const sellerReview_8 = review(
  Watch,
  leathers.tan,
  backgrounds.beige,
  "직접 판매",
  "등록부터 정산까지",
  "앱 하나로 끝나서 편해요.",
);
