import { StyleSheet } from "react-native";
import { ImgOradelGuide } from "@/assets/images/cafe";
import { PopupContentContainer, PopupText, PopupTitle } from "@/ui/overlay/popup/blocks";

/** Explains how to paste the copied post on the board. */
export function PopupContentCafeCopy() {
  return (
    <PopupContentContainer style={styles.content}>
      <ImgOradelGuide width={200} />
      <PopupTitle style={styles.title}>판매글이 복사되었습니다.</PopupTitle>
      <PopupText>게시판으로 이동 후 화면을</PopupText>
      <PopupText>2초간 꾸-욱 눌러 붙여넣기 해주세요.</PopupText>
    </PopupContentContainer>
  );
}

const styles = StyleSheet.create({ content: { width: "100%" }, title: { marginTop: 8 } });
