import { sendErrorExceptApollo } from "@/api/graphql/errorReports";
import { goToChatRoom } from "@/navigation/links/chatRoom";
import { type LinkFollower, linkFollower } from "@/navigation/links/linkFollower";
import { type LinkRule, rules } from "@/navigation/links/rules";
import type { Target } from "@/navigation/links/target";
import { home } from "@/navigation/links/targets/tabs";
import { whenSignedIn } from "@/navigation/whenSignedIn";
import type { PushMessage } from "@/platform/push/types";
import { goToHome, linkNavigator } from "@/routes/linkNavigator";
import { EnumNotificationChatType } from "@/state/messages/chat";
import { adjustDeepLinkPrefix, convertDeepLinkType } from "@/ui/format/link";
import { openInSight } from "@/ui/popup/openInSight";

/** Leads to what a link names. A push that tells of a chat message leads to its room, whatever link it bears. */
export function openLink(link: string | null | undefined, app: LinkFollower, push?: PushMessage) {
  return withoutFailing(async () => {
    if (push && (await openPush(push, app))) return;
    const whole = adjustDeepLinkPrefix(link);
    const path = convertDeepLinkType(whole);
    const { to, signIn } = rules.find((rule) => isFor(path, rule)) ?? { to: home };
    const lead = (target: Target) => () => withoutFailing(async () => target({ whole, path }, app));

    if (signIn) await whenSignedIn(lead(to), lead(signIn === true ? to : signIn));
    else await lead(to)();
  });
}

/** Moves so that the user sees where the link has led, also when a sheet was open. */
export function navigatorInSight(navigation: Parameters<typeof linkFollower>[0]): LinkFollower {
  const inSight = linkNavigator({ dispatch: (action) => openInSight(() => navigation.dispatch(action)) });
  return { ...linkFollower(navigation), ...inSight };
}

/** A link with a broken percent-encoding leads nowhere. */
async function withoutFailing(follow: () => Promise<unknown>) {
  try {
    await follow();
  } catch (error) {
    if (!(error instanceof URIError)) sendErrorExceptApollo(error);
  }
}

/** True when there is nothing left to do. */
async function openPush({ data, notification }: PushMessage, app: LinkFollower): Promise<boolean> {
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
