import type { PageSource } from "./types";

export const isWebAddress = (address: string) => /^https?:\/\//i.test(address);

/** False for links to other apps. */
export const loadsInView = (address: string) => isWebAddress(address) || address.startsWith("about:");

/** Returns undefined for everything but http and https addresses. */
export function originOf(address: string): string | undefined {
  if (!isWebAddress(address)) return undefined;
  try {
    return new URL(address).origin;
  } catch {
    return undefined;
  }
}

export function isSameOrigin(address: string, other: string): boolean {
  const origin = originOf(address);
  return origin !== undefined && origin === originOf(other);
}

/** Replaces scripts, local files and other non-web addresses by an empty page, because links can contain them. */
export function allowedSource(source: PageSource): PageSource {
  return "html" in source || originOf(source.uri) ? source : { uri: "about:blank" };
}
