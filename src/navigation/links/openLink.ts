import { sendErrorExceptApollo } from "@/api/graphql/errorReports";
import { goToChatRoom } from "@/navigation/links/chatRoom";
import { goToHome, type LinkNavigator } from "@/navigation/links/linkNavigator";
import { type LinkRule, rules } from "@/navigation/links/rules";
import { signedIn } from "@/navigation/links/signInGate";
import { home } from "@/navigation/links/targets/tabs";
import type { PushMessage } from "@/platform/push/types";
import { EnumNotificationChatType } from "@/state/chat";
import { adjustDeepLinkPrefix, convertDeepLinkType } from "@/ui/format/link";

/** Leads to what a link names. A push that tells of a chat message leads to its room, whatever link it bears. */
export async function openLink(link: string | null | undefined, app: LinkNavigator, push?: PushMessage) {
  try {
    if (push && (await openPush(push, app))) return;
    const whole = adjustDeepLinkPrefix(link);
    const path = convertDeepLinkType(whole);
    await follow(rules.find((rule) => isFor(path, rule)) ?? { is: path, to: home }, { whole, path }, app);
  } catch (error) {
    // A link with a broken percent-encoding leads nowhere.
    if (!(error instanceof URIError)) sendErrorExceptApollo(error);
  }
}

/** True when there is nothing left to do. */
async function openPush({ data, notification }: PushMessage, app: LinkNavigator): Promise<boolean> {
  const isEmpty = Object.keys(data ?? {}).length === 0;
  if (isEmpty || !notification) goToHome(app);
  if (isEmpty) return true;
  if (data.type !== EnumNotificationChatType.Chat) return false;
  await goToChatRoom(data.chatRoomId ?? "", app);
  return true;
}

function isFor(path: string, rule: LinkRule): boolean {
  return "is" in rule ? path === rule.is : path.includes(rule.has);
}

async function follow({ to, signIn }: LinkRule, link: Parameters<LinkRule["to"]>[0], app: LinkNavigator) {
  if (!signIn) return to(link, app);
  const afterSignIn = signIn === true ? to : signIn;
  return signedIn(
    () => to(link, app),
    () => afterSignIn(link, app),
  );
}
