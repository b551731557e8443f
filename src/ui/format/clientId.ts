const ALPHABET = "ABCDEFGHIJKLMNOPQRSTUVW23456789";
const LENGTH = 10;

function randomId(prefix: string): string {
  const letters = Array.from({ length: LENGTH }, () => ALPHABET.charAt(Math.floor(Math.random() * ALPHABET.length)));
  return `${prefix}${letters.join("")}`;
}

/** Tells a photograph apart on this phone before the server has named it. */
export const createImageClientId = () => randomId("CL");

/**
 * The same for a message.
 * @notUsedYet
 */
export const getMessageId = () => randomId("MG");
