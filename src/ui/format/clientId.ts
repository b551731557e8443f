const ALPHABET = "ABCDEFGHIJKLMNOPQRSTUVW23456789";
const LENGTH = 10;

/** Tells a photograph apart on this phone before the server has named it. */
export function createImageClientId(): string {
  const letters = Array.from({ length: LENGTH }, () => ALPHABET.charAt(Math.floor(Math.random() * ALPHABET.length)));
  return `CL${letters.join("")}`;
}
