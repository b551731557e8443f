export interface CustomerChatProfile {
  pluginKey: string;
  memberId: string;
  profile: { name: string; mobileNumber: string };
}

export interface CustomerChat {
  /** Rejects when the messenger cannot start. */
  bootCustomerChat(profile: CustomerChatProfile): Promise<void>;
  isCustomerChatBooted(): Promise<boolean>;
  showCustomerChat(): void;
  hideCustomerChatButton(): void;
  trackCustomerChat(event: string, properties?: Record<string, unknown>): void;
}
