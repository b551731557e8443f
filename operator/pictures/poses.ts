/*
 * Describes how each kind of item is drawn and set up. `drawPiece` reads the icon, metal, straps
 * and surface, while `photograph` uses the size, position and hanger height to place the result.
 * Posters work out their own size, so a change to `size` leaves them alone.
 */
import type { Kind } from "../world/kinds";
import type { IconName } from "./icons";

/** How a kind of item is placed in a picture. Lengths inside the piece refer to its square of 32. */
export interface Pose {
  /**
   * `wallet` is not an icon name; `drawPiece` puts its own drawing in its place.
   */
  icon: IconName | "wallet";
  /** The width in a picture that is 100 wide. */
  size: number;
  /**
   * Standing pieces rest on the table line, lying ones 6 higher up, and hanging ones get a hanger
   * instead of a table shadow.
   */
  position: "standing" | "lying" | "hanging";
  /** Clasps and zips keep their metal colour. */
  hasMetal?: boolean;
  /** Where the hanger holds the piece. */
  hangerY?: number;
  /**
   * One entry is drawn per model, so a repeated entry weighs more: the shoulder bag's list has
   * `chain` in two of three places. Without a list the strap falls back to `none`.
   */
  straps?: readonly Strap[];
  /** The area with the brand's pattern and name: its upper and lower edge. */
  surface?: readonly [top: number, bottom: number];
}

export type Strap = "chain" | "leather" | "none";

/**
 * The brand's name sits 72% of the way down a surface, here at 9.6 + 20 × 0.72 = 24. Having a
 * surface also lets the height vary by model.
 */
const FLAP: readonly [number, number] = [9.6, 29.6];
/**
 * The upper edge lies above the wallet drawing, which starts at 7; the mask in `surface` cuts the
 * pattern there.
 */
const WALLET: readonly [number, number] = [6, 30];

export const POSES: Record<Kind, Pose> = {
  TOTE: { icon: "handbag", size: 66, position: "standing", hasMetal: true, surface: [13.5, 30] },
  SHOULDER: {
    icon: "clutch-bag",
    size: 62,
    position: "standing",
    hasMetal: true,
    straps: ["chain", "chain", "leather"],
    surface: FLAP,
  },
  CROSS: {
    icon: "purse",
    size: 56,
    position: "standing",
    hasMetal: true,
    straps: ["leather", "chain"],
    surface: [10, 30],
  },
  CLUTCH: { icon: "clutch-bag", size: 66, position: "standing", hasMetal: true, surface: FLAP },
  BACKPACK: { icon: "backpack", size: 68, position: "standing", hasMetal: true },
  BRIEFCASE: { icon: "briefcase", size: 70, position: "standing", hasMetal: true, surface: [9, 30] },
  LUGGAGE: { icon: "luggage", size: 74, position: "standing" },
  LONG_WALLET: { icon: "clutch-bag", size: 54, position: "standing", hasMetal: true, surface: FLAP },
  SHORT_WALLET: { icon: "wallet", size: 50, position: "standing", surface: WALLET },
  CARD_WALLET: { icon: "wallet", size: 42, position: "standing", surface: WALLET },
  SNEAKERS: { icon: "running-shoe", size: 66, position: "lying" },
  LOAFER: { icon: "mans-shoe", size: 68, position: "standing" },
  HEELS: { icon: "high-heeled-shoe", size: 60, position: "standing" },
  FLAT: { icon: "flat-shoe", size: 70, position: "standing" },
  SANDAL: { icon: "womans-sandal", size: 66, position: "standing" },
  BOOTS: { icon: "womans-boot", size: 64, position: "standing" },
  COAT: { icon: "coat", size: 84, position: "hanging" },
  KNIT: { icon: "womans-clothes", size: 74, position: "hanging", hangerY: 8 },
  T_SHIRT: { icon: "t-shirt", size: 74, position: "hanging", hangerY: 8 },
  DRESS: { icon: "dress", size: 80, position: "hanging" },
  PANTS: { icon: "jeans", size: 78, position: "hanging" },
  RING: { icon: "ring", size: 44, position: "standing" },
  NECKLACE: { icon: "prayer-beads", size: 60, position: "lying" },
  EARRING: { icon: "gem-stone", size: 26, position: "lying" },
  WRIST_WATCH: { icon: "watch", size: 58, position: "standing" },
  SCARF: { icon: "scarf", size: 66, position: "lying" },
  SUNGLASSES: { icon: "sunglasses", size: 60, position: "lying" },
  CAP: { icon: "billed-cap", size: 64, position: "standing" },
  CHARM: { icon: "teddy-bear", size: 46, position: "standing" },
};
