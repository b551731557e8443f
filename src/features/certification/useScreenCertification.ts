import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { onRecovery } from "@/api/recovery";
import { useSellerCertification } from "@/features/certification/useSellerCertification";
import { handleOpenBottomWebview } from "@/navigation/links/linkVariables";
import { SERVICE_GUIDELINE, THE_FAQ } from "@/navigation/links/webPages";
import { linkNavigator } from "@/routes/linkNavigator";
import { useFrontNavigation } from "@/routes/useTypeCastedNavigate";
import { handleServiceGuideScrollVar } from "@/state/shell/sheets";

const SELLING_SECTION = 1;

export function useScreenCertification() {
  const { navigate, push } = linkNavigator(useFrontNavigation());
  const { onUserGetSellerCertification } = useSellerCertification();
  useFocusEffect(
    useCallback(() => {
      const update = () => void onUserGetSellerCertification();
      update();
      return onRecovery(update);
    }, [onUserGetSellerCertification]),
  );

  return {
    explainWhy() {
      handleServiceGuideScrollVar(SELLING_SECTION);
      handleOpenBottomWebview(SERVICE_GUIDELINE, "서비스 이용 방법");
    },
    openFaq: () => push("ScreenCommonWebView", { path: THE_FAQ }),
    openBrandPay: () => navigate("ScreenSellTossPage"),
  };
}
