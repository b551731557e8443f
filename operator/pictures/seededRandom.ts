import { Random } from "../world/seed/random";

/** Random numbers that depend only on the name, so that a picture looks the same each time it is drawn. */
export function seededRandom(name: string): Random {
  return new Random([...name].reduce((hash, letter) => Math.imul(hash, 31) + letter.charCodeAt(0), 7));
}
