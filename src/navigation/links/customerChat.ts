import { sendErrorExceptApollo } from "@/api/graphql/errorReports";
import { appConfig } from "@/config/appConfig";
import { bootCustomerChat, isCustomerChatBooted, showCustomerChat, trackCustomerChat } from "@/platform/customerChat";
import { userVar } from "@/state/person/session";
import type { UserRecord } from "@/state/person/userRecord";

let lastBoot: Promise<unknown> = Promise.resolve();

/**
 * Tells the messenger who would be asking; visitors have empty names. One boot at a time, or a slow introduction of
 * one person would undo that of the next.
 */
export function bootCustomerChatAs({ id = "", nickname, phoneNumber }: UserRecord) {
  const boot = lastBoot.then(() =>
    bootCustomerChat({
      pluginKey: appConfig.CHANNEL_IO_PLUGIN_KEY,
      memberId: id,
      profile: { name: nickname ?? "", mobileNumber: phoneNumber ?? "" },
    }),
  );
  lastBoot = boot.catch(() => undefined);
  return boot;
}

/** Shows the messenger once it knows the present person; `boot` starts one that has not started. */
export async function showBootedCustomerChat(boot: (user: UserRecord | null) => Promise<unknown>) {
  if (!(await isCustomerChatBooted())) await boot(userVar());
  await lastBoot;
  showCustomerChat();
}

export async function openCustomerChat() {
  await showBootedCustomerChat(async (user) => {
    await bootCustomerChatAs(user ?? {});
    trackCustomerChat("boot", { userId: user?.id ?? "" });
  }).catch(sendErrorExceptApollo);
}
