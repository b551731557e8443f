import { makeVar } from "@apollo/client/cache";

interface HomeEnterSpot {
  name: "BANNER" | "SHORTCUT" | "";
  /** The name tag of the banner or shortcut. */
  deepLinkTag: string;
}

const nowhere: HomeEnterSpot = { name: "", deepLinkTag: "" };

/** How the person last left a page of deck blocks. Later taps on items tell it along. */
export const homeEnterSpotVar = makeVar(nowhere);

export function handleUpdateEnterSpot(name: HomeEnterSpot["name"], deepLinkTag: string) {
  homeEnterSpotVar({ name, deepLinkTag });
}

export function clearEnterSpot() {
  homeEnterSpotVar(nowhere);
}
