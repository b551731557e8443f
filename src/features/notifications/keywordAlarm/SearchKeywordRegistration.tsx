import { useReactiveVar } from "@apollo/client/react";
import { memo } from "react";
import { StyleSheet, Text, View } from "react-native";
import type { DiscoverySearchItemsRequest } from "@/api/protocol/discovery";
import { IconBell, IconCheckedBell } from "@/assets/icons/notices";
import { useSearchKeywordAlarm } from "@/features/notifications/keywordAlarm/useSearchKeywordAlarm";
import { keywordListVar } from "@/state/messages/notifications";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { PressArea } from "@/ui/press/PressArea";

const MAX_LENGTH = 17;

function shorten(query: string) {
  return query.length > MAX_LENGTH ? `${query.slice(0, MAX_LENGTH)}..` : query;
}

function useSearchKeywordRegistration({ params }: DiscoverySearchItemsRequest) {
  const [query = ""] = params?.queries ?? [];
  const [selectedCategory = ""] = params?.categoryIds ?? [];
  const keywords = useReactiveVar(keywordListVar);
  const { onHandleKeywordAlarm } = useSearchKeywordAlarm();

  return {
    query,
    selectedCategory,
    isFollowed: keywords.includes(query),
    onPressAddKeyword: () => onHandleKeywordAlarm(query),
  };
}

/** Shown for a search without results. If the search has only a keyword, it offers an alarm for new items. */
export const SearchKeywordRegistration = memo(function SearchKeywordRegistration(props: {
  request: DiscoverySearchItemsRequest;
}) {
  const { query, selectedCategory, isFollowed, onPressAddKeyword } = useSearchKeywordRegistration(props.request);

  if (!query || selectedCategory) {
    return (
      <View style={styles.space}>
        <Text style={styles.nothing}>해당되는 결과가 없습니다.</Text>
      </View>
    );
  }

  const Icon = isFollowed ? IconCheckedBell : IconBell;
  const color = isFollowed ? colors.red.red800 : colors.white;
  return (
    <View style={styles.space}>
      <Text style={styles.title}>
        <Text style={styles.query}>‘{shorten(query)}’</Text> 관련된
      </Text>
      <Text style={styles.title}>검색 결과가 없습니다.</Text>
      <Text style={styles.offer}>관심 키워드로 등록해서 보다 빠르게 상품을 확인해보세요.</Text>
      <PressArea
        disabled={isFollowed}
        style={[styles.button, isFollowed && styles.followed]}
        onPress={onPressAddKeyword}
      >
        <Icon color={color} />
        <Text style={[styles.label, { color }]}>{isFollowed ? "관심 키워드 등록 완료" : "관심 키워드 등록"}</Text>
      </PressArea>
    </View>
  );
});

const styles = StyleSheet.create({
  space: { width: "100%", minHeight: 216, alignItems: "center", justifyContent: "center", padding: 20 },
  nothing: { ...fonts.body.l13, color: colors.gray.gray600 },
  title: { ...fonts.body.l18, textAlign: "center", color: colors.gray.gray900 },
  query: { fontFamily: "Pretendard-Bold" },
  offer: { ...fonts.body.l13, marginTop: 10, textAlign: "center", color: colors.gray.gray600 },
  button: {
    height: 44,
    marginTop: 20,
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    paddingHorizontal: 18,
    borderRadius: 4,
    backgroundColor: colors.gray.gray900,
  },
  followed: { backgroundColor: "rgba(244, 99, 58, 0.1)" },
  label: { ...fonts.body.b14 },
});
