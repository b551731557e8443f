import { useQuery } from "@apollo/client/react";
import { FlashList } from "@shopify/flash-list";
import { useEffect, useMemo } from "react";
import { StyleSheet, Text, View } from "react-native";
import { type ListedLuckyDraw, USER_LIST_LUCKYDRAW_CAMPAIGNS } from "@/api/graphql/documents/event";
import { sendError } from "@/api/graphql/errorReports";
import { CardCalenderItem } from "@/features/luckyDraw/calendar/CardCalenderItem";
import { type CalendarMonthSection, groupByMonth } from "@/features/luckyDraw/calendar/months";
import { BAR_HEIGHT } from "@/features/luckyDraw/FadingBar";
import { HeaderLuckyDraw } from "@/features/luckyDraw/HeaderLuckyDraw";
import { NextDrawButton } from "@/features/luckyDraw/optIn/NextDrawButton";
import { useNextDrawNotice } from "@/features/luckyDraw/optIn/useNextDrawNotice";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { screenWidth } from "@/tokens/screenSize";
import { FailureNotice } from "@/ui/failure/FailureNotice";
import { GLOBAL_FROM_AT } from "@/ui/format/time";
import { Heading } from "@/ui/heading/Heading";
import { Spinner } from "@/ui/loading/Spinner";

const CELL = Math.floor(screenWidth / 2) - 16;

/** All campaigns, grouped by the month in which they end. */
export function LuckDrawCalender() {
  const { data, error, refetch } = useQuery(USER_LIST_LUCKYDRAW_CAMPAIGNS, {
    variables: { listLuckyDrawCampaigns: { fromAt: GLOBAL_FROM_AT } },
  });
  const months = useMemo(() => groupByMonth(data?.userListLuckyDrawCampaigns ?? []), [data]);
  const { isRegistered, handleNoticeLuckyDraw } = useNextDrawNotice();

  useEffect(() => {
    if (error) sendError("userListLuckyDrawCampaigns", error);
  }, [error]);

  return (
    <>
      <HeaderLuckyDraw />
      <View style={styles.page}>
        {data && (
          <FlashList data={months} renderItem={({ item }) => <Month {...item} />} contentContainerStyle={styles.list} />
        )}
        {!data && !error && <Spinner />}
        {!data && error && (
          <FailureNotice message="캘린더를 불러오지 못했습니다." onRetry={() => refetch().catch(() => undefined)} />
        )}
      </View>
      {!isRegistered && <NextDrawButton style={styles.notice} onPress={handleNoticeLuckyDraw} />}
    </>
  );
}

function Month({ month, title, data }: CalendarMonthSection<ListedLuckyDraw>) {
  return (
    <View style={styles.month}>
      <Heading style={styles.title}>
        <Text style={styles.number}>{month} </Text>
        {title}
      </Heading>
      <View style={styles.grid}>
        {data.map((draw, index) => (
          <CardCalenderItem key={draw.id} item={draw} size={CELL} month={month} round={data.length - index} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, marginTop: BAR_HEIGHT },
  list: { paddingHorizontal: 16, paddingTop: 8, paddingBottom: 100 },
  month: { gap: 6, paddingBottom: 32 },
  title: { ...fonts.body.m15, lineHeight: 52, color: colors.gray.gray900 },
  number: { fontFamily: "Pretendard-SemiBold", fontSize: 44 },
  grid: { flexDirection: "row", flexWrap: "wrap" },
  notice: {
    position: "absolute",
    bottom: 40,
    width: 210,
    alignSelf: "center",
    borderRadius: 22,
    boxShadow: "0 4px 12px rgba(0, 0, 0, 0.25)",
  },
});
