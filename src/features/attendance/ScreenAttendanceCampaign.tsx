import { StyleSheet, View } from "react-native";
import { AttendanceCampaignFloatingButton } from "@/features/attendance/AttendanceCampaignFloatingButton";
import { AttendanceCampaignHeader } from "@/features/attendance/AttendanceCampaignHeader";
import { useScreenAttendanceCampaign } from "@/features/attendance/useScreenAttendanceCampaign";
import { DeckList } from "@/features/home/deck/DeckList";
import { attendanceDeckOptions } from "@/features/home/deck/DeckOptions";
import { HomeLoading } from "@/features/home/loading/HomeLoading";
import { useRouteParam } from "@/routes/useRouteParam";
import { screenHeight } from "@/tokens/screenSize";
import { FailureNotice } from "@/ui/failure/FailureNotice";
import { GoneNotice } from "@/ui/failure/GoneNotice";
import { VeskRootView } from "@/ui/layout/VeskRootView";

/** The campaign page where users check in daily to get points. Its blocks come from the server. */
export function ScreenAttendanceCampaign() {
  const { attendanceCampaignId = "", participate = false } = useRouteParam("ScreenAttendanceCampaign") ?? {};
  const { campaign, isGone, isLoading, hasFailed, load, refreshing, onRefresh } =
    useScreenAttendanceCampaign(attendanceCampaignId);
  const failure = <FailureNotice message="이벤트를 불러오지 못했습니다." onRetry={load} style={styles.failure} />;

  return (
    <VeskRootView>
      <AttendanceCampaignHeader title={campaign?.name ?? ""} shareUrl={campaign?.shareUrl?.value} />
      <View style={styles.page}>
        {isGone && <GoneNotice subject="이벤트" />}
        {isLoading && <HomeLoading />}
        {!isGone && !isLoading && (
          <DeckList
            blocks={campaign?.blocks ?? []}
            options={attendanceDeckOptions}
            refreshing={refreshing}
            onRefresh={onRefresh}
            footer={hasFailed ? failure : undefined}
          />
        )}
      </View>
      {/* The key ends a check-in that is under way if a link changes the campaign of the open page. */}
      <AttendanceCampaignFloatingButton
        key={attendanceCampaignId}
        campaignId={attendanceCampaignId}
        participate={participate}
        reload={load}
      />
    </VeskRootView>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, overflow: "hidden" }, failure: { height: screenHeight * 0.7 } });
