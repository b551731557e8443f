import { StyleSheet, View } from "react-native";
import { colors } from "@/tokens/colors";
import { getDateParts } from "@/ui/format/time";
import { PopupText } from "@/ui/overlay/popup/blocks";
import { closePopup, openPopup } from "@/ui/overlay/popup/centerPopup";

/** Shows the user's decision about marketing with today's date. */
function Decision({ decision }: { decision: string }) {
  const { year, month, day } = getDateParts(Date.now());
  return (
    <>
      <PopupText>{`${decision} ${year}-${month}-${day}`}</PopupText>
      <PopupText small color={colors.gray.gray600}>
        {"나의베스크 > 설정에서 수정하실 수 있습니다."}
      </PopupText>
    </>
  );
}

const closeAfter = (action: () => void) => () => {
  action();
  closePopup();
};

export function confirmMarketingConsent(onRead: () => void) {
  openPopup({
    open: true,
    category: "Content",
    title: "마케팅 정보 수신 동의 완료",
    content: (
      <View style={styles.content}>
        <Decision decision="VESK 수신 동의" />
      </View>
    ),
    okText: "확인",
    action: closeAfter(onRead),
  });
}

export function confirmMarketingRefusal({ onLater, onAgree }: { onLater: () => void; onAgree: () => void }) {
  openPopup({
    open: true,
    category: "ContentAndCancel",
    title: "마케팅 정보 수신 거절 완료",
    content: (
      <View style={styles.content}>
        <Decision decision="VESK 수신 거절" />
        <View style={styles.divider} />
        <PopupText>{"선택항목을 미동의 하셨습니다.\n동의하시면 수수료 100% 할인 쿠폰이 추가 지급됩니다."}</PopupText>
      </View>
    ),
    cancelText: "나중에",
    cancelAction: onLater,
    okText: "동의 후 가입",
    action: closeAfter(onAgree),
  });
}

const styles = StyleSheet.create({
  content: { alignSelf: "stretch", gap: 2, marginTop: 4 },
  divider: { height: 1, marginVertical: 18, backgroundColor: colors.gray.gray300 },
});
