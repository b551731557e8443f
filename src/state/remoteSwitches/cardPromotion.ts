import {
  EnumFirebaseCollection,
  type Incomplete,
  remoteDocument,
  useLoadDocument,
} from "@/state/remoteSwitches/remoteDocument";

interface CardPromotion {
  kbCardPromotion: { title: string; subTitle: string; desc: string[]; visible: boolean; freeInstallments: number[] };
  /** Additional installment months. `cardType` is the card company's Korean name. */
  promotionCardList: { cardType: string; addInstallments: number[] }[];
  pgCardInstallments: { card_quota: number[] };
  quickTransferBenefit: { visible: boolean; benefitBadgeText: string; benefitDesc: string };
}

export type CardPromotionSettings = Incomplete<CardPromotion>;

export const [serverlessCardPromotionAtom, writeOnlyServerlessCardPromotionAtom] = remoteDocument<CardPromotion>({
  kbCardPromotion: { title: "", subTitle: "", desc: [], visible: false, freeInstallments: [] },
  promotionCardList: [],
  pgCardInstallments: { card_quota: [] },
});

export function useGetServerlessCardPromotion() {
  useLoadDocument(EnumFirebaseCollection.CardPromotionData, writeOnlyServerlessCardPromotionAtom);
}
