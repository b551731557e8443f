import { sendErrorExceptApollo } from "@/api/graphql/errorReports";
import { goToChatRoom } from "@/navigation/links/chatRoom";
import { type LinkFollower, linkFollower, startAtHome } from "@/navigation/links/linkFollower";
import { type LinkRule, rules } from "@/navigation/links/rules";
import type { Target } from "@/navigation/links/target";
import { home } from "@/navigation/links/targets/tabs";
import { whenSignedIn } from "@/navigation/whenSignedIn";
import type { PushMessage } from "@/platform/push/types";
import { linkNavigator } from "@/routes/linkNavigator";
import { EnumNotificationChatType } from "@/state/messages/chat";
import { adjustDeepLinkPrefix, convertDeepLinkType } from "@/ui/format/link";
import { closeLayersAndOpen } from "@/ui/overlay/layer/unsentText";

/** Opens the target of a link. A push about a chat message opens its chat room instead. */
export function openLink(link: string | null | undefined, app: LinkFollower, push?: PushMessage) {
  return openAndReportErrors(async () => {
    if (push && (await openPush(push, app))) return;
    const whole = adjustDeepLinkPrefix(link);
    const path = convertDeepLinkType(whole);
    const { to, signIn } = rules.find((rule) => isMatch(path, rule)) ?? { to: home };
    const createOpener = (target: Target) => () => openAndReportErrors(async () => target({ whole, path }, app));

    if (signIn) await whenSignedIn(createOpener(to), createOpener(signIn === true ? to : signIn));
    else await createOpener(to)();
  });
}

/** Closes open overlays before it navigates, so that the user sees the new screen. */
export function linkFollowerClosingOverlays(navigation: Parameters<typeof linkFollower>[0]): LinkFollower {
  const visibleNavigator = linkNavigator({
    dispatch: (action) => closeLayersAndOpen(() => navigation.dispatch(action)),
  });
  return { ...linkFollower(navigation), ...visibleNavigator };
}

/** Ignores links with an invalid percent-encoding. */
async function openAndReportErrors(open: () => Promise<unknown>) {
  try {
    await open();
  } catch (error) {
    if (!(error instanceof URIError)) sendErrorExceptApollo(error);
  }
}

/** Returns true if the push needs no link to be opened. */
async function openPush({ data, notification }: PushMessage, app: LinkFollower): Promise<boolean> {
  const isEmpty = Object.keys(data ?? {}).length === 0;
  const follower = isEmpty || !notification ? startAtHome(app) : app;
  if (isEmpty) return true;
  if (data.type !== EnumNotificationChatType.Chat) return false;
  await goToChatRoom(data.chatRoomId ?? "", follower);
  return true;
}

function isMatch(path: string, rule: LinkRule): boolean {
  return "is" in rule ? path === rule.is : path.includes(rule.has);
}
