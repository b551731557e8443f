import { randomInt } from "node:crypto";

export const LETTERS = "ABCDEFGHIJKLMNOPQRSTUVW23456789";

/** Such as "PU7K2M9QX4RT": two letters for the kind, ten of chance. Chat rooms join ids with "-", so none holds one. */
export function newId(kind: string): string {
  return kind + Array.from({ length: 10 }, () => LETTERS[randomInt(LETTERS.length)]).join("");
}

/** Such as "IT0000000042": what the shop starts with is numbered, so that tests and links can name it. */
export function serialId(kind: string, serial: number): string {
  return kind + String(serial).padStart(10, "0");
}

/** An account's, a parcel's or a coupon's number. */
export function newNumber(length: number): string {
  return Array.from({ length }, () => randomInt(10)).join("");
}
