import { useNavigation } from "@react-navigation/native";
import type { StyleProp, ViewStyle } from "react-native";
import { goToHome, linkNavigator } from "@/routes/linkNavigator";
import { FailureNotice } from "@/ui/failure/FailureNotice";

/** What an old link can lead to. */
type Subject = "상품" | "판매자" | "브랜드" | "기획전" | "이벤트" | "페이지";

/** Replaces the content of a page whose subject does not exist, or no longer. */
export function GoneNotice({ subject, style }: { subject: Subject; style?: StyleProp<ViewStyle> }) {
  const navigation = useNavigation();
  return (
    <FailureNotice
      message={`더 이상 볼 수 없는 ${subject}입니다.`}
      onHome={() => goToHome(linkNavigator(navigation))}
      style={style}
    />
  );
}
