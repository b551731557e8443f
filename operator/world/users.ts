import type { StoredImage } from "./images";

export type SellerLevel = "UNRANKED" | "BASIC" | "POWER";

export interface User {
  id: string;
  nickname: string;
  /** The legal name. */
  name: string;
  phoneNumber: string;
  profileImage?: StoredImage;
  status: "ACTIVE" | "INACTIVE" | "BANNED" | "DELETED";
  /** Has verified their identity by phone. */
  isCertified: boolean;
  sellerLevel: SellerLevel;
  /** The completed steps of the seller certification. */
  sellerCertification: {
    isCheaterChecked: boolean;
    isBrandPayBankRegistered: boolean;
    isBrandPayCardRegistered: boolean;
    isAddressRegistered: boolean;
  };
  /** When the fraud-history service was last checked. */
  fraudCheckedAt?: number;
  inviteCode: string;
  followedItemIds: Set<string>;
  followedDesignerIds: Set<string>;
  followedSellerIds: Set<string>;
  bannedUserIds: Set<string>;
  /** When the user reported or blocked something in the community. */
  reportTimes?: number[];
  /** Latest first. */
  recentItemIds: string[];
  createdAt: number;
}

/** Sets all steps of the seller certification to done or not done. */
export const certificationSteps = (areDone: boolean): User["sellerCertification"] => ({
  isCheaterChecked: areDone,
  isBrandPayBankRegistered: areDone,
  isBrandPayCardRegistered: areDone,
  isAddressRegistered: areDone,
});

/** For a new user. */
export const noInterests = () => ({
  followedItemIds: new Set<string>(),
  followedDesignerIds: new Set<string>(),
  followedSellerIds: new Set<string>(),
  bannedUserIds: new Set<string>(),
  recentItemIds: [],
});

/** A user prepared for signing in as in development and tests. */
export interface PreparedPerson {
  userId: string;
  role: "buyer" | "seller" | "newcomer";
  description: string;
}
