import { StyleSheet, View } from "react-native";
import {
  ImgAttendanceComplete,
  ImgAttendanceDay,
  ImgAttendanceReward,
  ImgRequestNotification,
} from "@/assets/images/events";
import { transCommaNumber } from "@/ui/format/number";
import { type ClosePopup, closePopup, EnumPopupCategory, openPopup } from "@/ui/overlay/popup/centerPopup";

export function askToTurnOnAlarms(onTurnOn: (close: ClosePopup) => unknown) {
  openPopup({
    open: true,
    category: EnumPopupCategory.ContentAndCancel,
    title: "알림을 켜시겠습니까?",
    subTitle: "정보성 알림을 허용하셔야 출석 체크 이벤트 참여가 가능합니다.",
    content: (
      <View style={styles.request}>
        <ImgRequestNotification />
      </View>
    ),
    cancelText: "나중에",
    okText: "알림 켜기",
    btnFullWidth: true,
    action: onTurnOn,
  });
}

interface Progress {
  /** The number of the day of this check-in, from 1. */
  day: number;
  dayCount: number;
  reward: number;
}

export function showCheckInPopup({ day, dayCount, reward }: Progress, goHome: () => void) {
  const paid = {
    title: "포인트 지급 완료",
    subTitle: `${dayCount}일차 출석체크가 완료 되어 포인트가 지급되었습니다.`,
    okText: "홈으로 이동",
    action() {
      goHome();
      closePopup();
    },
  };
  const inProgress = {
    title: `${day}일차 출석체크 완료`,
    subTitle: `${dayCount}일 연속 출석체크하면\n${transCommaNumber(reward)}P를 지급해드립니다.`,
    okText: "확인",
  };
  const dayNumbers = Array.from({ length: dayCount }, (_, index) => index + 1);

  openPopup({
    open: true,
    category: EnumPopupCategory.Content,
    ...(day === dayCount ? paid : inProgress),
    content: (
      <View style={styles.days}>
        {dayNumbers.map((dayNumber) => (
          <DayStamp key={dayNumber} dayNumber={dayNumber} day={day} />
        ))}
      </View>
    ),
  });
}

function DayStamp({ dayNumber, day }: { dayNumber: number; day: number }) {
  if (dayNumber > day) return <ImgAttendanceDay day={dayNumber} />;
  return dayNumber === 3 ? <ImgAttendanceReward /> : <ImgAttendanceComplete />;
}

const styles = StyleSheet.create({
  request: { alignItems: "center", marginTop: 16 },
  days: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "flex-end",
    justifyContent: "center",
    gap: 6,
    // Makes room for three stamps in a row on a narrow phone.
    marginHorizontal: -12,
    marginTop: 16,
  },
});
