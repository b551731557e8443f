import type { Address, SavedAddress } from "./addresses";
import type { BankAccount } from "./banks";
import { newId } from "./ids";
import { type PointEntry, pointBalance } from "./points";
import { refusal } from "./refusal";

/** What the shop keeps of a person for that person alone. */
export interface Account {
  /** The person's own. */
  id: string;
  /** Latest first, like the two lists below it. */
  addresses: SavedAddress[];
  payouts: PayoutAccount[];
  payMethods: PayMethod[];
  /** Latest first. */
  points: PointEntry[];

  brandPayTermsAgreedAt?: number;
  agreedTermIds: Set<string>;
  alerts: Record<"chatting" | "purchase" | "keyword" | "community", boolean>;
  marketing: Record<"notification" | "sms" | "email", Consent>;
  personalInfoUse?: Consent;

  /** Items that the person does not want to see any more. */
  blockedItemIds: Set<string>;
  pushToken?: string;
  /** The person's name in the outside community. */
  cafeId?: string;
  nicknameChangedAt?: number;
  hasUsedInviteCode: boolean;
  hasChosenBrands: boolean;
  /** When the person entered each lucky draw. */
  luckyDraws: Map<string, number>;
}

export interface Consent {
  isGiven: boolean;
  at: number;
}

/** Where a seller's money goes. */
export interface PayoutAccount extends BankAccount {
  id: string;
  isDefault: boolean;
  createdAt: number;
  updatedAt: number;
}

/** A card or an account registered with the payment provider. */
export interface PayMethod {
  id: string;
  type: "card" | "bank";
  /** Such as "신한카드", and the provider's own word for it, such as "신한". */
  name: string;
  issuer: string;
  /** Masked. */
  number: string;
  /** The card refuses more than this. */
  limit: number;
  /** Its company has yet to answer when the shop does. */
  isSlow?: boolean;
  registeredAt: number;
}

export function openAccount(id: string, now = Date.now()): Account {
  const asked: Consent = { isGiven: false, at: now };
  return {
    id,
    addresses: [],
    payouts: [],
    payMethods: [],
    points: [],
    agreedTermIds: new Set(),
    blockedItemIds: new Set(),
    alerts: { chatting: true, purchase: true, keyword: true, community: true },
    marketing: { notification: asked, sms: asked, email: asked },
    hasUsedInviteCode: false,
    hasChosenBrands: false,
    luckyDraws: new Map(),
  };
}

interface Choice {
  id: string;
  isDefault: boolean;
}

/** Puts it first. The first one of all is the default. */
export function addChoice<T extends Choice>(choices: T[], choice: T): T[] {
  choices.unshift({ ...choice, isDefault: choices.length === 0 });
  return choices;
}

export function needChoice<T extends Choice>(choices: T[], id: string): T {
  const choice = choices.find((candidate) => candidate.id === id);
  if (!choice) throw refusal("이미 삭제되었거나 찾을 수 없습니다.");
  return choice;
}

export function makeDefault<T extends Choice>(choices: T[], id: string): T[] {
  const chosen = needChoice(choices, id);
  for (const choice of choices) choice.isDefault = choice === chosen;
  return choices;
}

export function removeChoice<T extends Choice>(choices: T[], id: string): T[] {
  const removed = needChoice(choices, id);
  choices.splice(choices.indexOf(removed), 1);
  if (removed.isDefault && choices[0]) choices[0].isDefault = true;
  return choices;
}

export const payablePoints = ({ points }: Account) => pointBalance(points).payable;

export function saveAddress({ addresses }: Account, name: string, address: Address): void {
  const now = Date.now();
  addChoice(addresses, { id: newId("SA"), name, address, isDefault: false, createdAt: now, updatedAt: now });
}
