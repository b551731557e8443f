/*
 * Composes three pictures of 72 by 96 from shared pieces and hands them to `createPicture`.
 * Children paint in order, so the full-size Rect has to stay first or it would cover the rest.
 */
import { Rect } from "react-native-svg";
import { createPicture } from "@/assets/images/consignment/createPicture";
import {
  Arch,
  CREAM,
  GiftBox,
  INK,
  leathers,
  Phone,
  QuiltedBag,
  SAND,
  TopHandleBag,
} from "@/assets/images/consignment/pieces";

/** The three ways to apply: in the showroom, on the phone, and for many items at once. */
export const consignment_1 = createPicture(
  72,
  96,
  <>
    <Rect width={72} height={96} fill="#413226" />
    <Arch x={36} y={96} width={58} height={84} color="#8A6E4D" />
    <Rect x={12} y={76} width={48} height={20} fill={SAND} />
    <TopHandleBag x={36} y={76} size={50} color={leathers.ivory} />
  </>,
);

export const consignment_2 = createPicture(
  72,
  96,
  <>
    <Rect width={72} height={96} fill={SAND} />
    <Phone x={36} y={86} size={76} />
  </>,
);

/**
 * The upper bags share y 48 with the top edge of the thin Rect, and the boxes share y 90. Move a
 * bag and its Rect together, or the bag leaves its shelf.
 */
export const consignment_3 = createPicture(
  72,
  96,
  <>
    <Rect width={72} height={96} fill={CREAM} />
    <GiftBox x={20} y={90} size={42} color={INK} />
    <GiftBox x={55} y={90} size={34} color={leathers.tan} />
    <Rect x={4} y={48} width={64} height={2} fill={SAND} />
    <QuiltedBag x={21} y={48} size={32} color={leathers.wine} />
    <TopHandleBag x={52} y={48} size={34} color={leathers.olive} />
  </>,
);
