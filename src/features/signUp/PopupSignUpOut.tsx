import { StyleSheet, View } from "react-native";
import {
  Content,
  PopupSignUpOutBtn,
  PopupSignUpOutBtnText,
  PopupSignUpOutDesc,
  PopupSignUpOutTitle,
} from "@/ui/overlay/popup/blocks";
import { PopUpPortal } from "@/ui/overlay/portal/PopUpPortal";

interface PopupSignUpOutProps {
  isVisible: boolean;
  onClose: () => void;
  onPress: () => void;
}

/** Asks before the user leaves the optional steps. */
export function PopupSignUpOut({ isVisible, onClose, onPress }: PopupSignUpOutProps) {
  return (
    <PopUpPortal open={isVisible} setter={onClose}>
      <Content>
        <PopupSignUpOutTitle>선택 항목 단계를 나가시겠어요?</PopupSignUpOutTitle>
        <PopupSignUpOutDesc>
          회원가입은 완료되었으며, 남은 선택 항목을 입력하시면 추가 포인트를 지급받을 수 있습니다.
        </PopupSignUpOutDesc>
        <View style={styles.buttons}>
          <PopupSignUpOutBtn onPress={onClose}>
            <PopupSignUpOutBtnText>계속 진행</PopupSignUpOutBtnText>
          </PopupSignUpOutBtn>
          <PopupSignUpOutBtn black onPress={onPress}>
            <PopupSignUpOutBtnText black>나가기</PopupSignUpOutBtnText>
          </PopupSignUpOutBtn>
        </View>
      </Content>
    </PopUpPortal>
  );
}

const styles = StyleSheet.create({ buttons: { alignSelf: "stretch", flexDirection: "row" } });
