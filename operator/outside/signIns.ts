import { randomUUID } from "node:crypto";

export const providers = { naver: "네이버", kakao: "카카오", apple: "Apple" } as const;
export type Provider = keyof typeof providers;

export const isProvider = (name: string | undefined): name is Provider => name !== undefined && name in providers;

/** An account at an outside sign-in service. */
export interface ProviderAccount {
  provider: Provider;
  id: string;
  /** The shop's member that it belongs to; absent for a person who is not a member yet. */
  userId?: string;
}

export class SignIns {
  readonly #byToken = new Map<string, ProviderAccount>();

  /** Gives the token that the app will show to the shop. */
  open(provider: Provider, userId?: string): { token: string; account: ProviderAccount } {
    const account = { provider, id: `${provider}-${userId ?? randomUUID().slice(0, 8)}`, userId };
    const token = `${provider}-${randomUUID()}`;
    this.#byToken.set(token, account);
    return { token, account };
  }

  /** Whose token this is; for Apple, the identity token. */
  check(provider: Provider, token: string): ProviderAccount | undefined {
    const account = this.#byToken.get(token);
    return account?.provider === provider ? account : undefined;
  }

  knows(accountId: string): boolean {
    return [...this.#byToken.values()].some(({ id }) => id === accountId);
  }
}
