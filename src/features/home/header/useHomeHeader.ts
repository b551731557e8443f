import { useAtomValue } from "jotai";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import { EnumScreenNames } from "@/navigation/screenNames";
import { useTypeCastedNavigate } from "@/navigation/useTypeCastedNavigate";
import { notiAtom } from "@/state/notifications";
import { handleloginPathSet, userVar } from "@/state/session";
import { EnumSheetViewCategory, pushOntoModalStack } from "@/ui/popup/modalStack";

const { HomeMain, LineUpMain } = EnumAmplitudeReferral;

/** Who is not signed in is asked to, and goes on afterwards. */
function signedIn(open: () => void) {
  if (userVar()?.id) {
    open();
    return;
  }
  handleloginPathSet(open);
  pushOntoModalStack({ category: EnumSheetViewCategory.Login, viewOnly: true });
}

export function useHomeHeader() {
  const navigate = useTypeCastedNavigate();
  const logEvent = useLogEvent();
  const unread = useAtomValue(notiAtom);

  return {
    highlightChatIcon: unread.unreadChatCount > 0,
    highlightNotificationIcon: unread.unreadActivityNotificationCount + unread.unreadKewordNotificationCount > 0,
    onPressSearch: () => {
      logEvent({ event_id: EnumBrazeEventIds.TapSearchButton, screen: HomeMain });
      navigate(EnumScreenNames.SearchRelatedScreen);
    },
    onPressCategory: () => {
      logEvent({ event_id: EnumBrazeEventIds.TapLineupButton, screen: LineUpMain });
      navigate(EnumScreenNames.ScreenLineUpSearch);
    },
    onPressMessage: () => {
      logEvent({ event_id: EnumBrazeEventIds.TapMessageButton, screen: HomeMain });
      signedIn(() => navigate(EnumScreenNames.ScreenChatRoomList));
    },
    onPressNotification: () => {
      logEvent({ event_id: EnumBrazeEventIds.TapNotificationButton, screen: HomeMain });
      signedIn(() => navigate(EnumScreenNames.ScreenNotification));
    },
  };
}
