import { EnumFirebaseCollection, remoteDocument, useLoadDocument } from "@/state/remoteSwitches/remoteDocument";

interface CafeShare {
  floatingButtonData: { title: string; desc: string };
  copyHtmlData: {
    headerTitle: string[];
    bannerImageUrls: string[];
    headerImageUrls: string[];
    headerDesc: string;
    headerLink: string;
    footerImageUrls: string[];
    footerDesc: string;
    footerLink: string;
  };
}

/** The texts of the button that shares an item to the community cafe, and of the post that it creates. */
export const [serverlessOradelCafeShareAtom, writeOnlyServerlessOradelCafeShareAtom] = remoteDocument<CafeShare>({
  floatingButtonData: { title: "", desc: "" },
  copyHtmlData: {
    headerTitle: [],
    bannerImageUrls: [],
    headerImageUrls: [],
    headerDesc: "",
    headerLink: "",
    footerImageUrls: [],
    footerDesc: "",
    footerLink: "",
  },
});

export function useGetServerlessOradelCafeShare() {
  useLoadDocument(EnumFirebaseCollection.OradelCafeShareData, writeOnlyServerlessOradelCafeShareAtom);
}
