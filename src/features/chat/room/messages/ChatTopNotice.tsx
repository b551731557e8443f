import { memo, useState } from "react";
import { StyleSheet } from "react-native";
import { BtnArrowDropdownDownGray, BtnArrowDropdownUpGray } from "@/assets/icons/arrows";
import { NoticeText } from "@/features/chat/room/messages/notices";
import { getModelName } from "@/platform/device";
import { colors } from "@/tokens/colors";
import { PressArea } from "@/ui/press/PressArea";

const LINES = [
  "전화번호, 카드 및 계좌, 주민등록번호 등 개인정보를 노출하지 않도록 유의하세요.",
  "VESK 앱이 아닌 외부 링크 결제, 직접 송금을 요구하는 경우 사기 위험이 있으니, 고객센터로 신고해 주세요.",
];

/** The notice is expanded at first in a room without messages, except on small screens. */
function useTopNotice(foldable: boolean) {
  const [choice, setChoice] = useState<{ foldable: boolean; folded: boolean }>();
  const folded = choice?.foldable === foldable ? choice.folded : foldable || getModelName() === "iPhone SE";
  return { folded, onHandleNotice: () => setChoice({ foldable, folded: !folded }) };
}

export const ChatTopNotice = memo(function ChatTopNotice({ foldable }: { foldable: boolean }) {
  const { folded, onHandleNotice } = useTopNotice(foldable);
  return (
    <PressArea style={styles.box} onPress={onHandleNotice}>
      <NoticeText
        title="안전거래 주의사항"
        description={folded ? [] : LINES}
        beside={folded ? <BtnArrowDropdownDownGray /> : <BtnArrowDropdownUpGray />}
      />
    </PressArea>
  );
});

const styles = StyleSheet.create({
  box: { paddingHorizontal: 20, paddingVertical: 12, backgroundColor: colors.gray.gray100 },
});
