import { sendErrorExceptApollo } from "@/api/graphql/errorReports";
import { appConfig } from "@/app/config";
import { bootCustomerChat, isCustomerChatBooted, showCustomerChat, trackCustomerChat } from "@/platform/customerChat";
import { userVar } from "@/state/session";

export async function openCustomerChat() {
  try {
    if (!(await isCustomerChatBooted())) await boot();
    showCustomerChat();
  } catch (error) {
    sendErrorExceptApollo(error);
  }
}

async function boot() {
  const { id, nickname, phoneNumber } = userVar() ?? {};
  const userId = id ?? "";
  await bootCustomerChat({
    pluginKey: appConfig.CHANNEL_IO_PLUGIN_KEY,
    memberId: userId,
    profile: { name: nickname ?? "", mobileNumber: phoneNumber ?? "" },
  });
  trackCustomerChat("boot", { userId });
}
