export interface ChatProfile {
  memberId: string;
  profile: { name: string; mobileNumber: string };
}

export interface ChatMessage {
  device: string;
  /** Empty for a visitor who is not signed in. */
  memberId: string;
  name: string;
  from: "customer" | "staff";
  text: string;
  at: number;
}

export class CustomerChat {
  readonly log: ChatMessage[] = [];
  readonly #profiles = new Map<string, ChatProfile>();

  boot(device: string, profile: ChatProfile): void {
    this.#profiles.set(device, profile);
  }

  messagesOf(device: string): ChatMessage[] {
    const memberId = this.#profiles.get(device)?.memberId;
    return this.log.filter((message) => (memberId ? message.memberId === memberId : message.device === device));
  }

  write(device: string, from: ChatMessage["from"], text: string): void {
    const { memberId = "", profile } = this.#profiles.get(device) ?? {};
    this.log.push({ device, memberId, name: profile?.name || "손님", from, text, at: Date.now() });
  }
}
