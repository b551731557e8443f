const ALPHABET = "ABCDEFGHIJKLMNOPQRSTUVW23456789";
const LENGTH = 10;

function randomId(prefix: string): string {
  const letters = Array.from({ length: LENGTH }, () => ALPHABET.charAt(Math.floor(Math.random() * ALPHABET.length)));
  return `${prefix}${letters.join("")}`;
}

/** Identifies a photo until the server has assigned an ID. */
export const createImageClientId = () => randomId("CL");

/**
 * Identifies a message until the server has assigned an ID.
 * @notUsedYet
 */
export const getMessageId = () => randomId("MG");
