import { randomUUID } from "node:crypto";
import type { Purchase } from "./purchases";
import type { World } from "./world";

/** The service's id for a payment or a certification. */
export const newAttemptId = () => `imp_${randomUUID().replaceAll("-", "").slice(0, 12)}`;

export interface PaymentAttempt {
  id: string;
  /** The shop's id of the payment. */
  merchantUid: string;
  amount: number;
  isPaid: boolean;
  /** The payment app that was chosen, if any. */
  wallet?: string;
}

/** The purchase's payments as the payment agency has recorded them. */
export function paymentAttemptsOf({ outside }: World, { payments }: Purchase): PaymentAttempt[] {
  return [...outside.payments.values()].filter(({ merchantUid }) => payments.some(({ id }) => id === merchantUid));
}

export interface Certification {
  id: string;
  name: string;
  phoneNumber: string;
  /** Such as "1990-05-17". */
  birthDate: string;
}
