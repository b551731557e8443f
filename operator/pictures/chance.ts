import { Random } from "../world/seed/random";

/** The same picture looks the same each time it is drawn: its chance comes from its name. */
export function chanceOf(name: string): Random {
  return new Random([...name].reduce((hash, letter) => Math.imul(hash, 31) + letter.charCodeAt(0), 7));
}
