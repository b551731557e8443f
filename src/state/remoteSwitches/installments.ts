import { EnumFirebaseCollection, remoteDocument, useLoadDocument } from "@/state/remoteSwitches/remoteDocument";

interface Installments {
  freeInstallmentCardList: {
    maximumInstallmentMonth: number;
    maximumFreeInstallmentMonth: number;
    cardList: { koreanName: string; label: string; cardName: string; freeInstallments: number[] }[];
  };
  screenProductDetailBtn: { title: string; deepLink: string };
}

export const [serverlessInstallmentAtom, writeOnlyServerlessInstallmentAtom] = remoteDocument<Installments>({
  freeInstallmentCardList: { maximumInstallmentMonth: 0, maximumFreeInstallmentMonth: 0, cardList: [] },
  screenProductDetailBtn: { title: "", deepLink: "" },
});

export function useGetServerlessInstallment() {
  useLoadDocument(EnumFirebaseCollection.InstallmentData, writeOnlyServerlessInstallmentAtom);
}
