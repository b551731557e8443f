import { useReactiveVar } from "@apollo/client/react";
import type { ComponentType } from "react";
import { StyleSheet, View } from "react-native";
import { EnumBrazeEventIds } from "@/analytics/events";
import type { EventProperties } from "@/analytics/logEvent";
import { useLogEvent } from "@/analytics/useLogEvent";
import type { EnumAmplitudeReferral } from "@/analytics/values";
import type { IconProps } from "@/assets/icons/createIcon";
import { BtnHeaderCategory, BtnHeaderMessageBlack, BtnHeaderNotificationBlack } from "@/assets/icons/header";
import { EnumScreenNames } from "@/config/screenNames";
import { whenSignedIn } from "@/navigation/whenSignedIn";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { notiVar } from "@/state/messages/notifications";
import { colors } from "@/tokens/colors";
import { PressArea } from "@/ui/press/PressArea";

interface HeaderShortcutsProps {
  /** The screen of the header, for events. */
  screen: EnumAmplitudeReferral;
  /** Overrides properties in the event of the button for models. */
  lineupEvent?: Partial<EventProperties>;
}

type PersonalScreen = typeof EnumScreenNames.ScreenChatRoomList | typeof EnumScreenNames.ScreenNotification;

/** The header buttons for models, chats and notifications. */
export function HeaderShortcuts({ screen, lineupEvent }: HeaderShortcutsProps) {
  const navigate = useTypeCastedNavigate();
  const logEvent = useLogEvent();
  const unread = useReactiveVar(notiVar);

  const openPersonalScreen = (route: PersonalScreen) => whenSignedIn(() => navigate(route));

  return (
    <View style={styles.buttons}>
      <Shortcut
        icon={BtnHeaderCategory}
        label="모델 찾기"
        onPress={() => {
          logEvent({ event_id: EnumBrazeEventIds.TapLineupButton, screen, ...lineupEvent });
          navigate(EnumScreenNames.ScreenLineUpSearch);
        }}
      />
      <Shortcut
        icon={BtnHeaderMessageBlack}
        label="채팅"
        hasNews={unread.unreadChatCount > 0}
        onPress={() => {
          logEvent({ event_id: EnumBrazeEventIds.TapMessageButton, screen });
          openPersonalScreen(EnumScreenNames.ScreenChatRoomList);
        }}
      />
      <Shortcut
        icon={BtnHeaderNotificationBlack}
        label="알림"
        hasNews={unread.unreadNotificationCount + unread.unreadKeywordCount > 0}
        onPress={() => {
          logEvent({ event_id: EnumBrazeEventIds.TapNotificationButton, screen });
          openPersonalScreen(EnumScreenNames.ScreenNotification);
        }}
      />
    </View>
  );
}

interface ShortcutProps {
  icon: ComponentType<IconProps>;
  label: string;
  hasNews?: boolean;
  onPress: () => void;
}

function Shortcut({ icon: Icon, label, hasNews = false, onPress }: ShortcutProps) {
  return (
    <PressArea
      label={hasNews ? `${label}, 새 소식 있음` : label}
      reach={{ top: 10, bottom: 10, left: 6, right: 6 }}
      onPress={onPress}
    >
      <Icon />
      {hasNews && <View style={styles.dot} />}
    </PressArea>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: "row", gap: 12 },
  dot: {
    position: "absolute",
    top: 0,
    right: 0,
    width: 10,
    height: 10,
    borderRadius: 5,
    backgroundColor: colors.red.red600,
  },
});
