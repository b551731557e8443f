import { useNavigation } from "@react-navigation/native";
import { requireNetwork } from "@/features/certification/offline";
import { openCustomerCenter } from "@/features/customerChat/useGoCs";
import { watchScreen } from "@/routes/watchScreen";

export function useChannelTalk() {
  const navigation = useNavigation();
  return async () => {
    const isStillInFront = watchScreen(navigation);
    if (await requireNetwork("Cancel")) openCustomerCenter(isStillInFront);
  };
}
