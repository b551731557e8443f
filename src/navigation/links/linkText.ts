import { designerVar } from "@/state/search/searchSelection";
import { defaultFilterData } from "@/state/slices/filter";
import { textAfter } from "@/ui/format/link";

/**
 * One parameter of a link's query: null when it is absent, empty when it has no value.
 * Throws a URIError when its value is no proper percent-encoding.
 */
export function getParameterByName(name: string, text: string): string | null {
  const escaped = name.replace(/[[\]]/g, "\\$&");
  const found = new RegExp(`[?&]${escaped}(=([^&#]*)|&|#|$)`).exec(text);
  if (!found) return null;
  return decodeURIComponent((found[2] ?? "").replaceAll("+", " "));
}

/** The values of a parameter that lists several. One that is present but empty lists none. */
export function listOf(parameter: string | null): string[] {
  return parameter ? parameter.split(",") : [];
}

/** The address that a link carries along; undefined when it carries none. */
export function getUrlPath(link: string): string | undefined {
  return link.includes("url=") ? textAfter(link, "url=") : undefined;
}

/** @notUsedYet */
export function useGetPath() {
  return { getUrlPath };
}

/** What the brand filter's button says about brands chosen by a link. */
export function getDesigenrsForBrand(designerIds: string): string {
  const ids = listOf(designerIds);
  if (ids.length === 0) return "";
  const names = (designerVar() ?? []).filter(({ id }) => ids.includes(id)).map(({ name }) => name ?? "");
  const [first, ...others] = names;
  // The list of brands may not have arrived yet. The filter holds all the same.
  if (first === undefined) return defaultFilterData.designers.buttonTitle;
  return others.length > 0 ? `${first} 외 ${others.length}개` : first;
}
