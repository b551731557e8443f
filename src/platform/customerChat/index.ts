import { ChannelIO } from "react-native-channel-plugin";
import type { CustomerChat } from "./types";

const customerChat: CustomerChat = {
  async bootCustomerChat(profile) {
    const { status } = await ChannelIO.boot(profile);
    if (status !== "SUCCESS") throw new Error(`Customer chat did not start: ${status}`);
  },
  isCustomerChatBooted: () => ChannelIO.isBooted(),
  showCustomerChat: () => ChannelIO.showMessenger(),
  hideCustomerChatButton: () => ChannelIO.hideChannelButton(),
  trackCustomerChat: (event, properties) => ChannelIO.track(event, properties),
};

export const { bootCustomerChat, isCustomerChatBooted, showCustomerChat, hideCustomerChatButton, trackCustomerChat } =
  customerChat;
