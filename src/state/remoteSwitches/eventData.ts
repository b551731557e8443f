import { EnumFirebaseCollection, remoteDocument, useLoadDocument } from "@/state/remoteSwitches/remoteDocument";

interface EventData {
  /** Shown above the transaction types in the checkout. */
  bottomOrderTypeInspectionEvent: { banners: { uri: string; deepLink: string }[] };
  useLagacyBannerCode: boolean;
}

export const [serverlessBxEventDataAtom, writeOnlyServerlessBxEventDataAtom] = remoteDocument<EventData>({
  bottomOrderTypeInspectionEvent: { banners: [] },
  useLagacyBannerCode: false,
});

export function useGetServerlessBxEventData() {
  useLoadDocument(EnumFirebaseCollection.BxEventData, writeOnlyServerlessBxEventDataAtom);
}
