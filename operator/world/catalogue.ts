import type { StoredImage } from "./images";

/** A fashion brand. */
export interface Designer {
  id: string;
  name: string;
  localizedName: string;
  nameTag: string;
  icon: StoredImage;
  longBanner: StoredImage;
  /** Has no text, because the app writes the brand's name over it. Absent for small brands. */
  squareBanner?: StoredImage;
  description?: string;
  followCount: number;
  /** Listed among the main brands. */
  isMain: boolean;
}

export interface Category {
  id: string;
  name: string;
  nameTag: string;
  /** Absent for a top category. */
  parentId?: string;
}

/** A model of a brand, such as one bag in one size. */
export interface Product {
  id: string;
  name: string;
  nameTag: string;
  designerId: string;
  lineupId: string;
  /** Its categories, the top one first. */
  categoryIds: string[];
  thumbnail: StoredImage;
}

/** A product line of one brand. */
export interface Lineup {
  id: string;
  name: string;
  designerId: string;
  /** The top one first. */
  categoryIds: string[];
  productIds: string[];
  thumbnail: StoredImage;
}
