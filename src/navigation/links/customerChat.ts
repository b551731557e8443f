import { sendErrorExceptApollo } from "@/api/graphql/errorReports";
import { appConfig } from "@/config/appConfig";
import { bootCustomerChat, isCustomerChatBooted, showCustomerChat, trackCustomerChat } from "@/platform/customerChat";
import { userVar } from "@/state/person/session";
import type { UserRecord } from "@/state/person/userRecord";

export async function openCustomerChat() {
  try {
    if (!(await isCustomerChatBooted())) await boot();
    showCustomerChat();
  } catch (error) {
    sendErrorExceptApollo(error);
  }
}

async function boot() {
  const user = userVar() ?? {};
  await bootCustomerChatAs(user);
  trackCustomerChat("boot", { userId: user.id ?? "" });
}

/** Tells the messenger who would be asking. Visitors have empty names. */
export function bootCustomerChatAs({ id = "", nickname, phoneNumber }: UserRecord) {
  return bootCustomerChat({
    pluginKey: appConfig.CHANNEL_IO_PLUGIN_KEY,
    memberId: id,
    profile: { name: nickname ?? "", mobileNumber: phoneNumber ?? "" },
  });
}
