import { EnumBrazeEventIds } from "@/analytics/events";
import { logEvent } from "@/analytics/logEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import type { Target } from "@/navigation/links/target";
import { resumeWork } from "@/navigation/unfinished/openWork";
import type { LinkNavigator } from "@/routes/linkNavigator";
import { needToScrollToComment } from "@/state/messages/community";
import { textAfter } from "@/ui/format/link";

const screen = EnumAmplitudeReferral.DeepLink;

export const feed: Target = (_link, { navigate }) =>
  navigate("StackForMoment", { screen: "ScreenMoment", initial: true });

/** Opens the feed with a title, which follows `word` in the link. */
export function titledFeed(word: string): Target {
  return ({ path }, { navigate }) => {
    const title = textAfter(path, `${word}/`);
    navigate("StackForMoment", { screen: "ScreenMoment", initial: true, ...(title && { params: { title } }) });
  };
}

export const goToMomentPostScreen: Target = (_link, app) => {
  if (!resumeWork("post", app)) app.navigate("StackForMoment", { screen: "ScreenMomentImageGallery", initial: false });
};

/** A post, or one of its comments: "vesk-moment/posts/PT1/comments/CM1" and the short "vesk-moment/PT1". */
export const post: Target = (link, app) => {
  const { path } = link;
  const segments = path.split("/");
  const after = (word: string) => (segments.includes(word) ? segments[segments.indexOf(word) + 1] : undefined);
  const [, last = ""] = segments;
  const isShort = segments.length === 2 && /^PT./.test(last);
  const postId = after("posts") || (isShort ? last : undefined);

  if (postId) openPost(postId, after("comments"), app);
  else feed(link, app);
};

function openPost(postId: string, commentId: string | undefined, { navigate }: LinkNavigator) {
  const event_id = commentId ? EnumBrazeEventIds.ViewMomentPostDetail : EnumBrazeEventIds.tap_moment_view_comment;
  void logEvent({ event_id, screen });
  navigate("StackForMoment", {
    screen: "ScreenMomentDetail",
    initial: false,
    params: { postId, goToComment: Boolean(commentId), deepLink: true, ...(commentId && { commentId }) },
  });
  if (commentId) needToScrollToComment(true);
}
