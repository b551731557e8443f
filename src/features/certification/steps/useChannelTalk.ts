import { requireNetwork } from "@/features/certification/offline";
import { openCustomerCentre } from "@/features/customerChat/useGoCs";

async function openChat() {
  if (await requireNetwork("Cancel")) openCustomerCentre();
}

export const useChannelTalk = () => openChat;
