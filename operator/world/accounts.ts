import type { Address, SavedAddress } from "./addresses";
import type { BankAccount } from "./banks";
import { newId } from "./ids";
import { type PointEntry, pointBalance } from "./points";
import { refusal } from "./refusal";

/** A user's private data. */
export interface Account {
  /** The user's id. */
  id: string;
  /** Newest first, like the two lists below. */
  addresses: SavedAddress[];
  payouts: PayoutAccount[];
  payMethods: PayMethod[];
  /** Newest first. */
  points: PointEntry[];

  brandPayTermsAgreedAt?: number;
  agreedTermIds: Set<string>;
  alerts: Record<"chatting" | "purchase" | "keyword" | "community", boolean>;
  marketing: Record<"notification" | "sms" | "email", Consent>;
  personalInfoUse?: Consent;

  /** Items that the user has hidden. */
  blockedItemIds: Set<string>;
  pushToken?: string;
  /** The user's id in the outside community. */
  cafeId?: string;
  nicknameChangedAt?: number;
  hasUsedInviteCode: boolean;
  hasChosenBrands: boolean;
  /** When the user entered each lucky draw, by its id. */
  luckyDraws: Map<string, number>;
}

export interface Consent {
  isGiven: boolean;
  at: number;
}

/** The bank account that receives a seller's money. */
export interface PayoutAccount extends BankAccount {
  id: string;
  isDefault: boolean;
  createdAt: number;
  updatedAt: number;
}

export interface PayMethod {
  id: string;
  type: "card" | "bank";
  /** `name` is for the user, such as "신한카드". `issuer` is the provider's code, such as "신한". */
  name: string;
  issuer: string;
  /** Masked. */
  number: string;
  /** Higher amounts are refused. */
  limit: number;
  /** Its payments stay pending, because the card company answers later. */
  isSlow?: boolean;
  registeredAt: number;
}

export function createAccount(id: string, now = Date.now()): Account {
  const notGiven: Consent = { isGiven: false, at: now };
  return {
    id,
    addresses: [],
    payouts: [],
    payMethods: [],
    points: [],
    agreedTermIds: new Set(),
    blockedItemIds: new Set(),
    alerts: { chatting: true, purchase: true, keyword: true, community: true },
    marketing: { notification: notGiven, sms: notGiven, email: notGiven },
    hasUsedInviteCode: false,
    hasChosenBrands: false,
    luckyDraws: new Map(),
  };
}

interface SavedEntry {
  id: string;
  isDefault: boolean;
}

/** Adds the entry at the start of the list. The first entry ever added becomes the default. */
export function addSavedEntry<T extends SavedEntry>(entries: T[], entry: T): T[] {
  entries.unshift({ ...entry, isDefault: entries.length === 0 });
  return entries;
}

export function requireSavedEntry<T extends SavedEntry>(entries: T[], id: string): T {
  const entry = entries.find((candidate) => candidate.id === id);
  if (!entry) throw refusal("이미 삭제되었거나 찾을 수 없습니다.");
  return entry;
}

export function makeDefault<T extends SavedEntry>(entries: T[], id: string): T[] {
  const newDefault = requireSavedEntry(entries, id);
  for (const entry of entries) entry.isDefault = entry === newDefault;
  return entries;
}

export function removeSavedEntry<T extends SavedEntry>(entries: T[], id: string): T[] {
  const removed = requireSavedEntry(entries, id);
  entries.splice(entries.indexOf(removed), 1);
  if (removed.isDefault && entries[0]) entries[0].isDefault = true;
  return entries;
}

export const payablePoints = ({ points }: Account) => pointBalance(points).payable;

export function saveAddress({ addresses }: Account, name: string, address: Address): void {
  const now = Date.now();
  addSavedEntry(addresses, { id: newId("SA"), name, address, isDefault: false, createdAt: now, updatedAt: now });
}
