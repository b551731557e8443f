import { EnumFirebaseCollection, remoteDocument, useLoadDocument } from "@/state/remoteSwitches/remoteDocument";

interface HomeBottomSheet {
  banners: {
    imageURL: string;
    deepLink: string;
    /** The campaign name that a tap reports. */
    amplitude: string;
    fromAt: string | number;
    endAt: string | number;
  }[];
}

export const [serverlessHomeBottomSheetAtom, writeOnlyServerlessHomeBottomSheetAtom] = remoteDocument<HomeBottomSheet>({
  banners: [],
});

export function useGetServerlessHomeBottomSheet() {
  useLoadDocument(EnumFirebaseCollection.HomeBottomSheetPopupData, writeOnlyServerlessHomeBottomSheetAtom);
}
