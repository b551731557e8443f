import { randomInt } from "node:crypto";

export const LETTERS = "ABCDEFGHIJKLMNOPQRSTUVW23456789";

/**
 * Such as "PU7K2M9QX4RT": two letters for the type, ten random characters. No "-", because chat rooms join ids with it.
 */
export function newId(kind: string): string {
  return kind + Array.from({ length: 10 }, () => LETTERS[randomInt(LETTERS.length)]).join("");
}

/** Such as "IT0000000042". The initial data has serial ids, so that tests and links can refer to it. */
export function serialId(kind: string, serial: number): string {
  return kind + String(serial).padStart(10, "0");
}

/** For numbers of bank accounts, invoices and phones. */
export function randomDigits(length: number): string {
  return Array.from({ length }, () => randomInt(10)).join("");
}
