import { designerVar } from "@/state/search/searchSelection";
import { defaultFilterData } from "@/state/slices/filter";
import { textAfter } from "@/ui/format/link";

/**
 * Returns a parameter of a link's query: null if it is missing, "" if it has no value.
 * Throws a URIError if its percent-encoding is invalid.
 */
export function getParameterByName(name: string, text: string): string | null {
  const escaped = name.replace(/[[\]]/g, "\\$&");
  const match = new RegExp(`[?&]${escaped}(=([^&#]*)|&|#|$)`).exec(text);
  if (!match) return null;
  return decodeURIComponent((match[2] ?? "").replaceAll("+", " "));
}

/** Splits a comma-separated parameter. Returns an empty list for null and "". */
export function splitList(parameter: string | null): string[] {
  return parameter ? parameter.split(",") : [];
}

/** Returns the address after "url=" in a link. */
export function getUrlPath(link: string): string | undefined {
  return link.includes("url=") ? textAfter(link, "url=") : undefined;
}

/** @notUsedYet */
export function useGetPath() {
  return { getUrlPath };
}

/** Returns the text of the brand filter's button for the brands in a link. */
export function getDesigenrsForBrand(designerIds: string): string {
  const ids = splitList(designerIds);
  if (ids.length === 0) return "";
  const names = (designerVar() ?? []).filter(({ id }) => ids.includes(id)).map(({ name }) => name ?? "");
  const [first, ...others] = names;
  // The list of brands may not have loaded yet. The filter itself works without it.
  if (first === undefined) return defaultFilterData.designers.buttonTitle;
  return others.length > 0 ? `${first} 외 ${others.length}개` : first;
}
