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

/** The brands that a new user can select. Read each time the sign-up opens. */
export const [serverlessSignUpDesignerListAtom, writeOnlyServerlessSignUpDesignerListAtom] =
  remoteDocument<SignUpDesigners>({ signUpDesignerList: [] });

export function useGetServerlessSignUpDesignerList() {
  useLoadDocument(EnumFirebaseCollection.SignUpDesignerListData, writeOnlyServerlessSignUpDesignerListAtom);
}
