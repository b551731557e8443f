import { EnumFirebaseCollection, remoteDocument, useLoadDocument } from "@/state/remoteSwitches/remoteDocument";

interface SignUpDesigners {
  signUpDesignerList: { id: string; iconImages: { url: string }[] }[];
}

/** The brands among which a new person chooses. Read whenever the sign-up opens. */
export const [serverlessSignUpDesignerListAtom, writeOnlyServerlessSignUpDesignerListAtom] =
  remoteDocument<SignUpDesigners>({ signUpDesignerList: [] });

export function useGetServerlessSignUpDesignerList() {
  useLoadDocument(EnumFirebaseCollection.SignUpDesignerListData, writeOnlyServerlessSignUpDesignerListAtom);
}
