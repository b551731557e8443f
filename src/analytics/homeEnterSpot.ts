import { makeVar } from "@apollo/client/cache";

interface HomeEnterSpot {
  name: "BANNER" | "SHORTCUT" | "";
  /** The name tag of the banner or shortcut. */
  deepLinkTag: string;
}

const noSpot: HomeEnterSpot = { name: "", deepLinkTag: "" };

/**
 * The last banner or shortcut that the user has tapped on a page of deck blocks. Events of later item taps contain it.
 */
export const homeEnterSpotVar = makeVar(noSpot);

export function handleUpdateEnterSpot(name: HomeEnterSpot["name"], deepLinkTag: string) {
  homeEnterSpotVar({ name, deepLinkTag });
}

export function clearEnterSpot() {
  homeEnterSpotVar(noSpot);
}
