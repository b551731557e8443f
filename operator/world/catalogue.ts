import type { StoredImage } from "./images";

/** A fashion house. */
export interface Designer {
  id: string;
  name: string;
  localizedName: string;
  nameTag: string;
  icon: StoredImage;
  longBanner: StoredImage;
  /** Without words: the brand's page writes over it. The smaller houses have none. */
  squareBanner?: StoredImage;
  description?: string;
  followCount: number;
  /** Shown first, in the lists of main brands. */
  isMain: boolean;
}

export interface Category {
  id: string;
  name: string;
  nameTag: string;
  /** Absent at the top of the tree. */
  parentId?: string;
}

/** A model of a house, such as one bag in one size. */
export interface Product {
  id: string;
  name: string;
  nameTag: string;
  designerId: string;
  lineupId: string;
  /** The categories that the model belongs to, from the top down. */
  categoryIds: string[];
  thumbnail: StoredImage;
}

/** A line of models of one house. */
export interface Lineup {
  id: string;
  name: string;
  designerId: string;
  /** From the top down, like those of its products. */
  categoryIds: string[];
  productIds: string[];
  thumbnail: StoredImage;
}
