import type { StoredImage } from "./images";

export type SellerLevel = "UNRANKED" | "BASIC" | "POWER";

export interface User {
  id: string;
  nickname: string;
  /** The name on the person's papers. */
  name: string;
  phoneNumber: string;
  profileImage?: StoredImage;
  status: "ACTIVE" | "INACTIVE" | "BANNED" | "DELETED";
  /** Who the person is has been certified by phone. */
  isCertified: boolean;
  sellerLevel: SellerLevel;
  /** The steps to a certified seller, each done or not. */
  sellerCertification: {
    isCheaterChecked: boolean;
    isBrandPayBankRegistered: boolean;
    isBrandPayCardRegistered: boolean;
    isAddressRegistered: boolean;
  };
  /** When the person was last looked up in the records of fraud. */
  fraudCheckedAt?: number;
  inviteCode: string;
  followedItemIds: Set<string>;
  followedDesignerIds: Set<string>;
  followedSellerIds: Set<string>;
  bannedUserIds: Set<string>;
  /** When they reported or blocked something in the community. */
  blamedAt?: number[];
  /** Latest first. */
  recentItemIds: string[];
  createdAt: number;
}

/** All steps to a certified seller are done, or none. */
export const certificationSteps = (areDone: boolean): User["sellerCertification"] => ({
  isCheaterChecked: areDone,
  isBrandPayBankRegistered: areDone,
  isBrandPayCardRegistered: areDone,
  isAddressRegistered: areDone,
});

/** Of somebody who has followed, blocked and looked at nothing yet. */
export const noInterests = () => ({
  followedItemIds: new Set<string>(),
  followedDesignerIds: new Set<string>(),
  followedSellerIds: new Set<string>(),
  bannedUserIds: new Set<string>(),
  recentItemIds: [],
});

/** The people prepared to sign in as: what each is there to show. */
export interface PreparedPerson {
  userId: string;
  role: "buyer" | "seller" | "newcomer";
  description: string;
}
