import { requireNetwork } from "@/features/certification/offline";
import { openCustomerCenter } from "@/features/customerChat/useGoCs";

async function openChat() {
  if (await requireNetwork("Cancel")) openCustomerCenter();
}

export const useChannelTalk = () => openChat;
