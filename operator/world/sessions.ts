import { randomUUID } from "node:crypto";
import type { User } from "./users";
import type { World } from "./world";

type SessionState = { state: "guest" } | { state: "signedIn"; userId: string } | { state: "expired" };

/** The access tokens that were handed out. */
export class Sessions {
  readonly #userIds = new Map<string, string>();

  /** Signs a person in; the token is what the phone keeps and sends back. */
  open(userId: string): string {
    const token = randomUUID();
    this.#userIds.set(token, userId);
    return `Bearer ${token}`;
  }

  /** Reads an `authorization` header, with or without its leading "Bearer ". */
  check(authorization: string | null): SessionState {
    const token = bare(authorization);
    if (!token) return { state: "guest" };
    const userId = this.#userIds.get(token);
    return userId ? { state: "signedIn", userId } : { state: "expired" };
  }

  close(authorization: string | null): void {
    this.#userIds.delete(bare(authorization));
  }

  closeAll(): void {
    this.#userIds.clear();
  }
}

/** Whose token this is. A member who has left is nobody, also on a phone that was still signed in. */
export function holderOf({ sessions, users }: World, authorization: string | null): User | undefined {
  const session = sessions.check(authorization);
  const user = session.state === "signedIn" ? users.get(session.userId) : undefined;
  return user?.status === "DELETED" ? undefined : user;
}

function bare(authorization: string | null): string {
  return (authorization ?? "").replace(/^Bearer\s+/i, "").trim();
}
