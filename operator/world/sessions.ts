import { randomUUID } from "node:crypto";
import { MONTH } from "./durations";
import { Refusal } from "./refusal";
import type { User } from "./users";
import type { World } from "./world";

export type SessionEnd = "expired" | "revoked";
type SessionState = { state: "guest" } | { state: "signedIn"; userId: string } | { state: SessionEnd };

interface Session {
  userId: string;
  expiresAt: number;
  end?: SessionEnd;
}

export class Sessions {
  readonly #sessions = new Map<string, Session>();

  /** Signs a user in, and returns the access token. */
  createToken(userId: string): string {
    const token = randomUUID();
    this.#sessions.set(token, { userId, expiresAt: Date.now() + MONTH });
    return `Bearer ${token}`;
  }

  /** Reads an `authorization` header, with or without "Bearer ". */
  check(authorization: string | null): SessionState {
    const token = withoutBearer(authorization);
    if (!token) return { state: "guest" };
    const session = this.#sessions.get(token);
    if (!session || session.expiresAt < Date.now()) return { state: "expired" };
    return session.end ? { state: session.end } : { state: "signedIn", userId: session.userId };
  }

  close(authorization: string | null): void {
    this.#sessions.delete(withoutBearer(authorization));
  }

  endAll(end: SessionEnd = "expired"): void {
    for (const session of this.#sessions.values()) session.end = end;
  }
}

/** Returns the token's user. Undefined for a deleted user, because the app may still have a valid token. */
export function userOfToken({ sessions, users }: World, authorization: string | null): User | undefined {
  const session = sessions.check(authorization);
  const user = session.state === "signedIn" ? users.get(session.userId) : undefined;
  return user?.status === "DELETED" ? undefined : user;
}

/** The refusal for a request without a valid token. The texts are those of the servers' token library. */
export function sessionRefusal({ sessions }: World, authorization: string | null): Refusal {
  switch (sessions.check(authorization).state) {
    case "guest":
      return new Refusal("AUTHORIZATION_REQUIRED", "No auth token");
    case "revoked":
      return new Refusal("INVALID_ACCESS_TOKEN", "다른 기기에서 로그아웃되었습니다.", {
        title: "다시 로그인해주세요.",
        reason: "ACCESS_TOKEN_REVISION_UNMATCHED",
      });
    default:
      return new Refusal("INVALID_ACCESS_TOKEN", "jwt expired");
  }
}

function withoutBearer(authorization: string | null): string {
  return (authorization ?? "").replace(/^Bearer\s+/i, "").trim();
}
