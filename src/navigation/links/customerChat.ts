import { sendErrorExceptApollo } from "@/api/graphql/errorReports";
import { appConfig } from "@/config/appConfig";
import { bootCustomerChat, isCustomerChatBooted, showCustomerChat, trackCustomerChat } from "@/platform/customerChat";
import { userVar } from "@/state/user/session";
import type { UserRecord } from "@/state/user/userRecord";
import { runInOrder } from "@/ui/timing/sendInOrder";

const BOOTS = "customer chat";

/**
 * Starts the messenger for a user, or with empty data for visitors. Boots run one after the other, because a slow boot
 * for one user could otherwise replace the next user.
 */
export function bootCustomerChatAs({ id = "", nickname, phoneNumber }: UserRecord) {
  return runInOrder(BOOTS, () =>
    bootCustomerChat({
      pluginKey: appConfig.CHANNEL_IO_PLUGIN_KEY,
      memberId: id,
      profile: { name: nickname ?? "", mobileNumber: phoneNumber ?? "" },
    }),
  );
}

/**
 * Shows the messenger after the last boot has ended, unless the user has gone on. Calls `boot` first if it has never
 * started.
 */
export async function showBootedCustomerChat(
  boot: (user: UserRecord | null) => Promise<unknown>,
  isStillInFront: () => boolean,
) {
  if (!(await isCustomerChatBooted())) await boot(userVar());
  await runInOrder(BOOTS, async () => undefined);
  if (isStillInFront()) showCustomerChat();
}

export async function openCustomerChat(isStillInFront: () => boolean) {
  await showBootedCustomerChat(async (user) => {
    await bootCustomerChatAs(user ?? {});
    trackCustomerChat("boot", { userId: user?.id ?? "" });
  }, isStillInFront).catch(sendErrorExceptApollo);
}
