import { EnumScreenNames } from "@/config/screenNames";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";

/** Returns the function that opens the buyer's order page. */
export function useMoveToScreenBuyInfoPage() {
  const navigate = useTypeCastedNavigate();
  return (purchaseId?: string) => {
    if (purchaseId) navigate(EnumScreenNames.ScreenBuyInfo, { purchaseId });
  };
}
