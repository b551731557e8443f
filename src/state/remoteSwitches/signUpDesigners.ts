import {
  EnumFirebaseCollection,
  type Incomplete,
  remoteDocument,
  useLoadDocument,
} from "@/state/remoteSwitches/remoteDocument";

interface SignUpDesigners {
  signUpDesignerList: { id: string; iconImages: { url: string }[] }[];
}

export type SignUpDesigner = Incomplete<SignUpDesigners["signUpDesignerList"][number]>;

/** The brands among which a new person chooses. Read whenever the sign-up opens. */
export const [serverlessSignUpDesignerListAtom, writeOnlyServerlessSignUpDesignerListAtom] =
  remoteDocument<SignUpDesigners>({ signUpDesignerList: [] });

export function useGetServerlessSignUpDesignerList() {
  useLoadDocument(EnumFirebaseCollection.SignUpDesignerListData, writeOnlyServerlessSignUpDesignerListAtom);
}
