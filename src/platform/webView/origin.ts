import type { PageSource } from "./types";

export const isWebAddress = (address: string) => /^https?:\/\//i.test(address);

/** Scheme, host and port of a web address; nothing for any other text. */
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

/** Links name the page to open. A script or a file of the phone in its place shows as an empty page. */
export function allowedSource(source: PageSource): PageSource {
  return "html" in source || originOf(source.uri) ? source : { uri: "about:blank" };
}
