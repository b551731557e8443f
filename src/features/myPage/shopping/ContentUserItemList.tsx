import { useReactiveVar } from "@apollo/client/react";
import { useSetAtom } from "jotai";
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import { EnumScreenNames } from "@/config/screenNames";
import { AfterKeywordsLoaded } from "@/features/liked/keywords/AfterKeywordsLoaded";
import { useKeywordFeed, useOpenKeywordSetting } from "@/features/liked/keywords/keywordFeed";
import { MyLikeKeywordList } from "@/features/liked/keywords/MyLikeKeywordList";
import { EnumMyLikeTabType, MyLikeTab } from "@/features/liked/myLikeTab";
import { CardLinkText } from "@/features/myPage/shopping/CardLinkText";
import { EmptyUserItem, EnumEmptyUserItem } from "@/features/myPage/shopping/EmptyUserItem";
import { ItemRow } from "@/features/myPage/shopping/ItemRow";
import { useOnRefresh } from "@/features/myPage/shopping/useOnRefresh";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { keywordListVar } from "@/state/messages/notifications";
import { onSetRecentlyViewItemList } from "@/state/slices/recentlyViewed";
import { selectSearchRecentlyViewItem, useAppDispatch, useAppSelector } from "@/state/store";
import { colors } from "@/tokens/colors";
import { FailureNotice } from "@/ui/failure/FailureNotice";

const screen = EnumAmplitudeReferral.MyMain;

export function ContentUserItemList({ refreshing }: { refreshing: boolean }) {
  return (
    <>
      <KeywordItems refreshing={refreshing} />
      <View style={styles.divider} />
      <RecentlyViewedItems refreshing={refreshing} />
    </>
  );
}

function KeywordItems({ refreshing }: { refreshing: boolean }) {
  const navigate = useTypeCastedNavigate();
  const logEvent = useLogEvent();
  const openSetting = useOpenKeywordSetting();
  const setLikedTab = useSetAtom(MyLikeTab);
  const hasKeywords = useReactiveVar(keywordListVar).length > 0;
  const feed = useKeywordFeed();
  useOnRefresh(refreshing, feed.reload);

  function showAll() {
    logEvent({ event_id: EnumBrazeEventIds.ViewKeywordItemList, screen });
    setLikedTab(EnumMyLikeTabType.MyKeyword);
    navigate(EnumScreenNames.StackMyLike);
  }

  function changeKeywords() {
    logEvent({ event_id: EnumBrazeEventIds.TapMyWishSettings, screen });
    openSetting();
  }

  if (!hasKeywords) {
    return (
      <>
        <CardLinkText title="관심 키워드 상품" />
        <AfterKeywordsLoaded>
          <EmptyUserItem />
        </AfterKeywordsLoaded>
      </>
    );
  }

  return (
    <>
      <CardLinkText title="관심 키워드 상품" onPress={showAll} onSetting={changeKeywords} />
      <MyLikeKeywordList />
      <ItemRow items={feed.items} isLoading={feed.isLoading}>
        {feed.hasFailed ? (
          <FailureNotice message="상품을 불러오지 못했습니다." onRetry={feed.reload} />
        ) : (
          <EmptyUserItem isKeywordsExists />
        )}
      </ItemRow>
    </>
  );
}

const RECENT = "최근 본 상품";

function RecentlyViewedItems({ refreshing }: { refreshing: boolean }) {
  const navigate = useTypeCastedNavigate();
  const logEvent = useLogEvent();
  const dispatch = useAppDispatch();
  const { status, data } = useAppSelector(selectSearchRecentlyViewItem());
  useEffect(() => void dispatch(onSetRecentlyViewItemList()), [dispatch]);
  useOnRefresh(refreshing, () => dispatch(onSetRecentlyViewItemList()));

  function showAll() {
    logEvent({ event_id: EnumBrazeEventIds.TapShowAllItems, screen, campaign: RECENT });
    navigate(EnumScreenNames.ScreenRecentlyItemList);
  }

  return (
    <>
      <CardLinkText title={RECENT} onPress={data.items.length > 0 ? showAll : undefined} />
      <ItemRow items={data.items} isLoading={status === "Pending"}>
        {status === "Rejected" ? (
          <FailureNotice message="상품을 불러오지 못했습니다." onRetry={() => dispatch(onSetRecentlyViewItemList())} />
        ) : (
          <EmptyUserItem type={EnumEmptyUserItem.RecentlyViewedItems} />
        )}
      </ItemRow>
    </>
  );
}

const styles = StyleSheet.create({
  divider: { height: 8, marginTop: 24, marginBottom: 8, backgroundColor: colors.gray.gray200 },
});
