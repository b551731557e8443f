import type { Kind } from "../world/kinds";
import type { IconName } from "./icons";

/** How a kind of goods is set up in front of the camera. Lengths inside a piece are in its square of 32. */
export interface Pose {
  drawn: IconName | "wallet";
  /** Width on a picture of 100. */
  size: number;
  /** Stands on the table, lies on it, or hangs on the wall. */
  placed: "standing" | "lying" | "hanging";
  /** Clasps and zips keep the colour of metal. */
  hasMetal?: boolean;
  /** Where a hanger carries it. */
  neck?: number;
  straps?: readonly Strap[];
  /** Where the surface takes the house's pattern and stamp: from its upper to its lower edge. */
  surface?: readonly [top: number, bottom: number];
}

export type Strap = "chain" | "leather" | "none";

const FLAP: readonly [number, number] = [9.6, 29.6];
const WALLET: readonly [number, number] = [6, 30];

export const POSES: Record<Kind, Pose> = {
  TOTE: { drawn: "handbag", size: 66, placed: "standing", hasMetal: true, surface: [13.5, 30] },
  SHOULDER: {
    drawn: "clutch-bag",
    size: 62,
    placed: "standing",
    hasMetal: true,
    straps: ["chain", "chain", "leather"],
    surface: FLAP,
  },
  CROSS: {
    drawn: "purse",
    size: 56,
    placed: "standing",
    hasMetal: true,
    straps: ["leather", "chain"],
    surface: [10, 30],
  },
  CLUTCH: { drawn: "clutch-bag", size: 66, placed: "standing", hasMetal: true, surface: FLAP },
  BACKPACK: { drawn: "backpack", size: 68, placed: "standing", hasMetal: true },
  BRIEFCASE: { drawn: "briefcase", size: 70, placed: "standing", hasMetal: true, surface: [9, 30] },
  LUGGAGE: { drawn: "luggage", size: 74, placed: "standing" },
  LONG_WALLET: { drawn: "clutch-bag", size: 54, placed: "standing", hasMetal: true, surface: FLAP },
  SHORT_WALLET: { drawn: "wallet", size: 50, placed: "standing", surface: WALLET },
  CARD_WALLET: { drawn: "wallet", size: 42, placed: "standing", surface: WALLET },
  SNEAKERS: { drawn: "running-shoe", size: 66, placed: "lying" },
  LOAFER: { drawn: "mans-shoe", size: 68, placed: "standing" },
  HEELS: { drawn: "high-heeled-shoe", size: 60, placed: "standing" },
  FLAT: { drawn: "flat-shoe", size: 70, placed: "standing" },
  SANDAL: { drawn: "womans-sandal", size: 66, placed: "standing" },
  BOOTS: { drawn: "womans-boot", size: 64, placed: "standing" },
  COAT: { drawn: "coat", size: 84, placed: "hanging" },
  KNIT: { drawn: "womans-clothes", size: 74, placed: "hanging", neck: 8 },
  T_SHIRT: { drawn: "t-shirt", size: 74, placed: "hanging", neck: 8 },
  DRESS: { drawn: "dress", size: 80, placed: "hanging" },
  PANTS: { drawn: "jeans", size: 78, placed: "hanging" },
  RING: { drawn: "ring", size: 44, placed: "standing" },
  NECKLACE: { drawn: "prayer-beads", size: 60, placed: "lying" },
  EARRING: { drawn: "gem-stone", size: 26, placed: "lying" },
  WRIST_WATCH: { drawn: "watch", size: 58, placed: "standing" },
  SCARF: { drawn: "scarf", size: 66, placed: "lying" },
  SUNGLASSES: { drawn: "sunglasses", size: 60, placed: "lying" },
  CAP: { drawn: "billed-cap", size: 64, placed: "standing" },
  CHARM: { drawn: "teddy-bear", size: 46, placed: "standing" },
};
