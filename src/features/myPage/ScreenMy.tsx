import { ScrollView, StyleSheet } from "react-native";
import { EnumAmplitudeReferral } from "@/analytics/values";
import { EnumScreenNames } from "@/config/screenNames";
import { PopUpStarReview } from "@/features/appReview/PopUpStarReview";
import { FloatingButtonWrite } from "@/features/community/feed/FloatingButtonWrite";
import { ALARM_HEIGHT } from "@/features/faq/FAQButton";
import { Footer } from "@/features/home/footer/Footer";
import { PersonalPage } from "@/features/liked/PersonalPage";
import { ContentMyMomentItemList } from "@/features/myPage/ContentMyMomentItemList";
import { FloatingNotices, useHasAlarm } from "@/features/myPage/deadline/FloatingNotices";
import { CardUserProfile } from "@/features/myPage/profile/CardUserProfile";
import { ContentUser } from "@/features/myPage/shopping/ContentUser";
import { TabMenuUser } from "@/features/myPage/TabMenuUser";
import { useCheckInAppReveiw } from "@/features/myPage/useCheckInAppReveiw";
import { useScreenMy } from "@/features/myPage/useScreenMy";
import { EnumMyTabMenuType } from "@/state/user/myPage";
import { RefreshControl } from "@/ui/refresh/RefreshControl";

export function ScreenMy() {
  return (
    <PersonalPage title="나의 베스크">
      <MyPage />
    </PersonalPage>
  );
}

function MyPage() {
  const { myTabMenu, tabMenu, scrollRef, onScroll, refreshing, onRefresh, deadline } = useScreenMy();
  const hasAlarm = useHasAlarm(deadline);
  const { openReportModal, setOpenReportModal } = useCheckInAppReveiw();
  // On this tab, the list of posts scrolls instead of the page.
  const isStyleTab = myTabMenu === EnumMyTabMenuType.MyMomentItem;

  return (
    <>
      <ScrollView
        ref={scrollRef}
        stickyHeaderIndices={[1]}
        scrollEnabled={!isStyleTab}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        contentContainerStyle={isStyleTab && styles.still}
        refreshControl={<RefreshControl enabled={!isStyleTab} refreshing={refreshing} onRefresh={onRefresh} />}
        onScroll={onScroll}
      >
        <CardUserProfile />
        <TabMenuUser {...tabMenu} />
        {isStyleTab ? <ContentMyMomentItemList /> : <ContentUser refreshing={refreshing} />}
        {!isStyleTab && <Footer screen={EnumAmplitudeReferral.MyMain} roomBelow={hasAlarm ? ALARM_HEIGHT : 0} />}
      </ScrollView>
      {isStyleTab ? <FloatingButtonWrite screen={EnumScreenNames.ScreenMy} /> : <FloatingNotices deadline={deadline} />}
      <PopUpStarReview open={openReportModal} setter={setOpenReportModal} />
    </>
  );
}

const styles = StyleSheet.create({ still: { flex: 1 } });
