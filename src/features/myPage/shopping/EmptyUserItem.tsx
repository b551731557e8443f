import { StyleSheet, Text, View } from "react-native";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { IconInfo14Gray } from "@/assets/icons/notices";
import { EnumScreenNames } from "@/config/screenNames";
import { useOpenKeywordSetting } from "@/features/liked/keywords/keywordFeed";
import { preparePopularSearch } from "@/features/myPage/shopping/preparePopularSearch";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { PressArea } from "@/ui/press/PressArea";

export const EnumEmptyUserItem = { KeywordItem: "KeywordItem", RecentlyViewedItems: "RecentlyViewedItems" } as const;

interface EmptyUserItemProps {
  type?: keyof typeof EnumEmptyUserItem;
  isKeywordsExists?: boolean;
}

/** Shown instead of an empty list of items, with a hint how to fill it. */
export function EmptyUserItem({ type = EnumEmptyUserItem.KeywordItem, isKeywordsExists = false }: EmptyUserItemProps) {
  const navigate = useTypeCastedNavigate();
  const logEvent = useLogEvent();
  const openSetting = useOpenKeywordSetting();

  function browse() {
    logEvent({ event_id: EnumBrazeEventIds.TapSearchHotItem });
    preparePopularSearch();
    navigate(EnumScreenNames.StackSearch, { screen: EnumScreenNames.SearchScreen });
  }

  if (type === EnumEmptyUserItem.RecentlyViewedItems) {
    return (
      <Notice
        text={"최근 본 상품이 없습니다.\n다양한 럭셔리 아이템을 만나보세요."}
        link={{ label: "인기 아이템 보러가기 >", open: browse }}
      />
    );
  }
  if (isKeywordsExists) return <Notice text={"키워드가 포함된 상품이 올라오면\n빠르게 알려드리겠습니다."} />;
  return (
    <Notice
      text="등록된 관심 키워드가 없습니다."
      link={{ label: "관심 키워드 추가하기 >", open: openSetting }}
      note="키워드 알림을 추가하면, 찾고 있는 상품이 올라오는 그 즉시 바로 알려드립니다!"
    />
  );
}

interface NoticeProps {
  text: string;
  link?: { label: string; open: () => void };
  note?: string;
}

function Notice({ text, link, note }: NoticeProps) {
  return (
    <View style={styles.block}>
      <Text style={[styles.text, !link && styles.alone]}>{text}</Text>
      {link && (
        <PressArea role="link" reach={10} onPress={link.open}>
          <Text style={styles.link}>{link.label}</Text>
        </PressArea>
      )}
      {note && (
        <View style={styles.note}>
          <IconInfo14Gray color={colors.red.red800} />
          <Text style={styles.noteText}>{note}</Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: "center", gap: 10, paddingTop: 20, paddingBottom: 12, paddingHorizontal: 20 },
  text: { ...fonts.body.l14, textAlign: "center", color: colors.gray.gray600 },
  alone: { marginVertical: 24 },
  link: { ...fonts.body.m14, textDecorationLine: "underline", color: colors.gray.gray900 },
  note: {
    alignSelf: "stretch",
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    marginTop: 16,
    padding: 12,
    borderRadius: 4,
    backgroundColor: colors.red.red100,
  },
  noteText: { ...fonts.bodyText.regular12, flex: 1, color: colors.red.red800 },
});
