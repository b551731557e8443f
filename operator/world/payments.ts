import { randomUUID } from "node:crypto";
import type { Purchase } from "./purchases";
import type { World } from "./world";

/** The service's id of one attempt to pay or to certify. */
export const attemptId = () => `imp_${randomUUID().replaceAll("-", "").slice(0, 12)}`;

export interface PaymentAttempt {
  id: string;
  /** The shop's own id of the payment. */
  merchantUid: string;
  amount: number;
  isPaid: boolean;
  /** The simple payment that was chosen, if any. */
  wallet?: string;
}

/** What the payment agency knows of the purchase's payments. */
export function attemptsAt({ outside }: World, { payments }: Purchase): PaymentAttempt[] {
  return [...outside.payments.values()].filter(({ merchantUid }) => payments.some(({ id }) => id === merchantUid));
}

export interface Certification {
  id: string;
  name: string;
  phoneNumber: string;
  /** Such as "1990-05-17". */
  birthDate: string;
}
