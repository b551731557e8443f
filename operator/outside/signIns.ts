import { randomUUID } from "node:crypto";

export const providers = { naver: "네이버", kakao: "카카오", apple: "Apple" } as const;
export type Provider = keyof typeof providers;

export const isProvider = (name: string | undefined): name is Provider => name !== undefined && name in providers;

export interface ProviderAccount {
  provider: Provider;
  id: string;
  /** The shop's user that it belongs to. Absent until the person has signed up. */
  userId?: string;
}

export class SignIns {
  readonly #byToken = new Map<string, ProviderAccount>();

  /** Returns the token that the app sends to the shop. */
  signIn(provider: Provider, userId?: string): { token: string; account: ProviderAccount } {
    const account = { provider, id: `${provider}-${userId ?? randomUUID().slice(0, 8)}`, userId };
    const token = `${provider}-${randomUUID()}`;
    this.#byToken.set(token, account);
    return { token, account };
  }

  /** Returns the account of a token. For Apple, this is the identity token. */
  check(provider: Provider, token: string): ProviderAccount | undefined {
    const account = this.#byToken.get(token);
    return account?.provider === provider ? account : undefined;
  }

  hasAccount(accountId: string): boolean {
    return [...this.#byToken.values()].some(({ id }) => id === accountId);
  }
}
