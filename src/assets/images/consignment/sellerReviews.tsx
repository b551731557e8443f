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
  Picture: Picture;
  /** What the picture says. */
  label: string;
}

const EXAMPLE = "이해를 돕기 위한 예시 후기입니다.";

const grounds = { beige: "#F6E8D5", peach: "#F5E0D6", herb: "#EDE7C9", mist: "#E3E7EA" };

/** Nobody has said these words: each picture calls itself an example, and shows neither a name nor a rating. */
function review(
  Piece: ComponentType<PieceProps>,
  color: string,
  ground: string,
  way: string,
  ...lines: string[]
): ReviewPicture {
  const Picture = createPicture(
    260,
    320,
    <>
      <Rect width={260} height={320} fill="#F9F9FB" />
      <Rect width={260} height={176} fill={ground} />
      <Arch x={130} y={176} width={164} height={158} color="rgba(255, 255, 255, 0.5)" />
      <Piece x={130} y={160} size={132} color={color} />
      <Text x={20} y={208} fontFamily="Pretendard-SemiBold" fontSize={13} fill={GOLD}>
        {way}
      </Text>
      {lines.map((text, place) => (
        <Text key={text} x={20} y={236 + place * 23} fontFamily="Pretendard-SemiBold" fontSize={16} fill={INK}>
          {text}
        </Text>
      ))}
      <Text x={20} y={296} fontFamily="Pretendard-Regular" fontSize={12} fill="#8B8B92">
        {EXAMPLE}
      </Text>
    </>,
  );
  return { Picture, label: `${way}: ${lines.join(" ")} ${EXAMPLE}` };
}

export const sellerReview_1 = review(
  QuiltedBag,
  leathers.black,
  grounds.beige,
  "위탁 판매",
  "보내고 나흘 만에 팔렸어요.",
  "제가 한 건 택배 접수뿐이에요.",
);
export const sellerReview_2 = review(
  TopHandleBag,
  leathers.blue,
  grounds.mist,
  "직접 판매",
  "안전결제라서 처음인데도",
  "걱정 없이 거래했어요.",
);
export const sellerReview_3 = review(
  Watch,
  leathers.olive,
  grounds.herb,
  "위탁 판매",
  "시세를 근거로 견적을 주셔서",
  "믿고 맡길 수 있었습니다.",
);
export const sellerReview_4 = review(
  GiftBox,
  leathers.wine,
  grounds.peach,
  "매입",
  "매입을 고르니 다음 날",
  "바로 입금되었어요.",
);
export const sellerReview_5 = review(
  TopHandleBag,
  leathers.tan,
  grounds.peach,
  "위탁 판매",
  "사진을 정말 잘 찍어 주셔서",
  "제 가방이 맞나 싶었어요.",
);
export const sellerReview_6 = review(
  QuiltedBag,
  leathers.wine,
  grounds.beige,
  "직접 판매",
  "검수를 거치니 구매자도",
  "흥정 없이 결제하더라고요.",
);
export const sellerReview_7 = review(
  QuiltedBag,
  leathers.ivory,
  grounds.mist,
  "위탁 판매",
  "쇼룸에서 상담받고",
  "옷장을 한 번에 정리했어요.",
);
export const sellerReview_8 = review(
  Watch,
  leathers.tan,
  grounds.beige,
  "직접 판매",
  "등록부터 정산까지",
  "앱 하나로 끝나서 편해요.",
);
