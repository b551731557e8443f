import { useReactiveVar } from "@apollo/client/react";
import { useState } from "react";
import { StyleSheet, Text } from "react-native";
import { IconFilledBell } from "@/assets/icons/notices";
import { useSearchKeywordAlarm } from "@/features/notifications/keywordAlarm/useSearchKeywordAlarm";
import { keywordListVar } from "@/state/messages/notifications";
import { selectSearchItemListRequest, useAppSelector } from "@/state/store";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { PressArea } from "@/ui/press/PressArea";

const itemListRequest = selectSearchItemListRequest();

/** Subscribes to notifications for the current keyword. Hidden if the user has subscribed to it already. */
export function FloatingButtonSearchKeyword() {
  const keyword = useAppSelector((state) => itemListRequest(state).params.queries[0] ?? "");
  const keywords = useReactiveVar(keywordListVar);
  const { onHandleKeywordAlarm } = useSearchKeywordAlarm();
  // After a press, the button stays hidden until the keyword or the user's keywords change, or the request fails.
  const [subscribed, setSubscribed] = useState<{ keyword: string; keywords: string[] }>();
  const isSubscribed = subscribed?.keyword === keyword && subscribed.keywords === keywords;
  if (!keyword || keywords.includes(keyword) || isSubscribed) return null;

  function subscribe() {
    onHandleKeywordAlarm(keyword, () => setSubscribed(undefined));
    setSubscribed({ keyword, keywords });
  }

  return (
    <PressArea style={styles.pill} onPress={subscribe}>
      <IconFilledBell width={18} color={colors.white} />
      <Text numberOfLines={1} style={styles.keyword}>
        {keyword}
      </Text>
      <Text style={styles.label}>알림받기</Text>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  pill: {
    position: "absolute",
    bottom: 40,
    alignSelf: "center",
    height: 44,
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    paddingHorizontal: 18,
    borderRadius: 22,
    backgroundColor: colors.black,
    boxShadow: "0 4px 12px rgba(0, 0, 0, 0.25)",
  },
  keyword: { ...fonts.body.b14, maxWidth: 130, color: colors.white },
  label: { ...fonts.body.m14, color: colors.white },
});
