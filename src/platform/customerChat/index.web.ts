import { outsideServiceUrl, report, requestOutsideService } from "../operatorLink";
import { openServicePage } from "../servicePage";
import type { CustomerChat } from "./types";

let isBooted = false;

const customerChat: CustomerChat = {
  async bootCustomerChat(profile) {
    await requestOutsideService("customer-chat/boot", { method: "POST", body: JSON.stringify(profile) });
    isBooted = true;
  },
  isCustomerChatBooted: async () => isBooted,
  showCustomerChat() {
    if (isBooted) void openServicePage(outsideServiceUrl("customer-chat"), "고객센터 상담");
  },
  // No-op: the messenger has no button in the browser.
  hideCustomerChatButton: () => undefined,
  trackCustomerChat: (event, properties = {}) => report("customerChat", { event, properties }),
};

export const { bootCustomerChat, isCustomerChatBooted, showCustomerChat, hideCustomerChatButton, trackCustomerChat } =
  customerChat;
